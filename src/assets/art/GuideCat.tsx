import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Rect, Svg } from 'react-native-svg';

const FUR = '#B8B6F3';
const SHADE = '#A09DE6';
const PALE = '#F5F2FF';
const PINK = '#FCB1BF';
const NAVY = '#12265B';
const BLUE = '#556CE0';
const GOLD = '#FFCB66';

export type GuideCatPose =
  | 'welcome'
  | 'create'
  | 'voice'
  | 'chat'
  | 'story'
  | 'adventure'
  | 'lesson'
  | 'settings'
  | 'listen'
  | 'album'
  | 'safety'
  | 'empty';

/** The cat that guides through the app. It fills its frame, best one of 16 to 17. */
export function GuideCat({ pose }: { pose: GuideCatPose }) {
  const { eyes, arms, singing, held } = POSES[pose];
  return (
    <Svg width="100%" height="100%" viewBox="0 0 160 170" aria-hidden>
      <Limb d="M112 150C138 152 144 136 134 124" color={SHADE} width={13} />
      <Ellipse cx="80" cy="162" rx="46" ry="6" fill={NAVY} opacity={0.1} />
      <Path d="M46 158C38 120 56 96 80 96C104 96 122 120 114 158C104 163 56 163 46 158Z" fill={FUR} />
      <Path d="M62 160C54 134 64 116 80 116C96 116 106 134 98 160C90 162 70 162 62 160Z" fill={PALE} />
      <Ellipse cx="60" cy="157" rx="13" ry="7" fill={FUR} />
      <Ellipse cx="100" cy="157" rx="13" ry="7" fill={FUR} />
      {arms.map((arm) => (
        <Limb key={arm} d={arm} />
      ))}

      <Path d="M36 50C30 30 30 14 37 9C45 6 58 18 66 28Z" fill={FUR} />
      <Path d="M124 50C130 30 130 14 123 9C115 6 102 18 94 28Z" fill={FUR} />
      <Path d="M41 40C38 28 38 20 41 18C45 17 52 24 57 30Z" fill={PINK} />
      <Path d="M119 40C122 28 122 20 119 18C115 17 108 24 103 30Z" fill={PINK} />
      <Path
        d="M80 22C112 22 130 42 130 66C130 92 108 104 80 104C52 104 30 92 30 66C30 42 48 22 80 22Z"
        fill={FUR}
      />
      <Line
        d="M73 23C76 34 84 34 87 23M59 26C61 33 66 35 70 32M101 26C99 33 94 35 90 32"
        color={SHADE}
        width={4}
      />
      <Ellipse cx="80" cy="84" rx="21" ry="14" fill={PALE} />
      {EYES[eyes]}
      <Ellipse cx="47" cy="80" rx="7.5" ry="4.5" fill={PINK} />
      <Ellipse cx="113" cy="80" rx="7.5" ry="4.5" fill={PINK} />
      <Path
        d="M76 76H84C85 76 85.5 77 85 78L81.5 81C80.5 82 79.5 82 78.5 81L75 78C74.5 77 75 76 76 76Z"
        fill={NAVY}
      />
      {singing ? (
        <Path d="M73 85C75 95 85 95 87 85Z" fill="#C8374A" />
      ) : (
        <Line d="M80 81V84M71 84C72 90 79 90 80 84C81 90 88 90 89 84" width={2.5} />
      )}
      {held}
    </Svg>
  );
}

function Line({ d, color = NAVY, width = 3.5 }: { d: string; color?: string; width?: number }) {
  return (
    <Path d={d} stroke={color} strokeWidth={width} strokeLinecap="round" strokeLinejoin="round" fill="none" />
  );
}

const Limb = ({ d, color = FUR, width = 17 }: { d: string; color?: string; width?: number }) => (
  <Line d={d} color={color} width={width} />
);

const EYES = {
  open: (
    <G>
      <Ellipse cx="62" cy="66" rx="5.5" ry="7" fill={NAVY} />
      <Ellipse cx="98" cy="66" rx="5.5" ry="7" fill={NAVY} />
      <Circle cx="64" cy="63" r="2" fill="#FFFFFF" />
      <Circle cx="100" cy="63" r="2" fill="#FFFFFF" />
    </G>
  ),
  happy: <Line d="M55 67C57 60 67 60 69 67M91 67C93 60 103 60 105 67" />,
  shut: <Line d="M55 64C57 70 67 70 69 64M91 64C93 70 103 70 105 64" />,
};

interface Pose {
  eyes: keyof typeof EYES;
  arms: string[];
  singing?: boolean;
  held: ReactNode;
}

const RESTING_ARM = 'M50 118C44 124 44 132 50 137';

const POSES: Record<GuideCatPose, Pose> = {
  welcome: {
    eyes: 'happy',
    arms: [RESTING_ARM, 'M110 116C124 112 132 100 132 86'],
    held: <Line d="M146 74L152 68M149 86H157M140 66L143 58" color={GOLD} />,
  },
  create: {
    eyes: 'open',
    arms: [RESTING_ARM, 'M110 118C118 120 126 116 128 110'],
    held: (
      <G>
        <G transform="translate(128 104) rotate(28)">
          <Rect x="-5" y="-40" width="10" height="44" rx="2" fill={GOLD} />
          <Rect x="-5" y="-40" width="10" height="8" rx="2" fill={PINK} />
        </G>
        <Limb d="M126 111L128 109" />
        <Path d="M28 100L31 108L39 111L31 114L28 122L25 114L17 111L25 108Z" fill={GOLD} />
      </G>
    ),
  },
  voice: {
    eyes: 'happy',
    arms: [RESTING_ARM],
    singing: true,
    held: (
      <G>
        <G transform="translate(112 108) rotate(24)">
          <Rect x="-5" y="0" width="10" height="30" rx="5" fill={NAVY} />
          <Circle cy="-4" r="12" fill={BLUE} />
          <Line d="M-10 -8H10M-11 -1H11" color="#93A4FF" width={2} />
        </G>
        <Limb d="M112 128C112 130 108 128 106 126" />
        <Line d="M136 74C141 80 141 88 136 94M146 66C154 76 154 92 146 102" color={GOLD} width={4} />
      </G>
    ),
  },
  chat: {
    eyes: 'open',
    arms: [RESTING_ARM, 'M110 120C116 124 122 124 126 121'],
    held: (
      <G>
        <Path
          d="M116 78H150C155 78 158 81 158 86V101C158 106 155 109 150 109H136L127 118V109H116C111 109 108 106 108 101V86C108 81 111 78 116 78Z"
          fill={BLUE}
          stroke={PALE}
          strokeWidth={3}
        />
        <Circle cx="121" cy="93.5" r="3.5" fill="#FFFFFF" />
        <Circle cx="133" cy="93.5" r="3.5" fill="#FFFFFF" />
        <Circle cx="145" cy="93.5" r="3.5" fill="#FFFFFF" />
      </G>
    ),
  },
  story: {
    eyes: 'happy',
    arms: ['M50 118C46 126 50 134 56 134', 'M110 118C114 126 110 134 104 134'],
    held: (
      <G>
        <Path d="M80 112C70 104 56 104 46 108V148C56 144 70 144 80 152Z" fill="#FFFFFF" />
        <Path d="M80 112C90 104 104 104 114 108V148C104 144 90 144 80 152Z" fill="#FFFFFF" />
        <Line d="M46 108V148C56 144 70 144 80 152C90 144 104 144 114 148V108" color={BLUE} width={5} />
        <Line d="M80 114V148" color={BLUE} width={3} />
        <Line d="M54 118C60 116 66 117 72 120M54 128C60 126 66 127 72 130" color={SHADE} width={2.5} />
        <Line d="M88 120C94 117 100 116 106 118M88 130C94 127 100 126 106 128" color={SHADE} width={2.5} />
        <Limb d="M47 133L48 134" />
        <Limb d="M113 133L112 134" />
      </G>
    ),
  },
  adventure: {
    eyes: 'open',
    arms: [RESTING_ARM, 'M110 118C118 120 126 116 128 110'],
    held: (
      <G>
        <G transform="translate(128 106) rotate(18)">
          <Path d="M-5 -10V-52L0 -60L5 -52V-10Z" fill="#DCE6FF" stroke={BLUE} strokeWidth={2} />
          <Rect x="-13" y="-12" width="26" height="6" rx="3" fill={GOLD} />
          <Rect x="-3.5" y="-6" width="7" height="16" rx="3.5" fill={NAVY} />
        </G>
        <Limb d="M126 113L127 112" />
        <Path d="M56 98C70 108 90 108 104 98L108 108C92 118 68 118 52 108Z" fill={PINK} />
      </G>
    ),
  },
  lesson: {
    eyes: 'happy',
    arms: ['M50 118C46 126 50 134 56 134', 'M110 118C114 126 110 134 104 134'],
    held: (
      <G>
        <Rect x="52" y="102" width="56" height="52" rx="7" fill="#FFFFFF" stroke={BLUE} strokeWidth={4} />
        <Line
          d="M66 116H94M79 108C78 124 79 136 83 146M91 124C88 138 78 146 71 144C64 142 66 130 80 127C92 125 98 131 96 138C95 143 91 146 87 147"
          color={NAVY}
        />
        <Limb d="M52 133L53 134" />
        <Limb d="M108 133L107 134" />
      </G>
    ),
  },
  settings: {
    eyes: 'open',
    arms: ['M50 118C48 126 56 132 64 130', 'M110 118C112 126 104 132 96 130'],
    held: (
      <G>
        <G transform="translate(80 126)">
          {[0, 45, 90, 135, 180, 225, 270, 315].map((angle) => (
            <Rect
              key={angle}
              x="-5"
              y="-24"
              width="10"
              height="12"
              rx="3"
              fill={BLUE}
              transform={`rotate(${angle})`}
            />
          ))}
          <Circle r="17" fill={BLUE} />
          <Circle r="7" fill={PALE} />
        </G>
        <Limb d="M59 131L61 131" />
        <Limb d="M99 131L101 131" />
      </G>
    ),
  },
  listen: {
    eyes: 'shut',
    arms: [RESTING_ARM, 'M110 118C116 124 116 132 110 137'],
    held: (
      <G>
        <Line d="M30 62C28 8 132 8 130 62" color={BLUE} width={7} />
        <Rect x="21" y="54" width="17" height="28" rx="8" fill={BLUE} />
        <Rect x="122" y="54" width="17" height="28" rx="8" fill={BLUE} />
        <Line d="M146 36V18L156 15V32" color={GOLD} />
        <Ellipse cx="142.5" cy="36.5" rx="4.5" ry="3.5" fill={GOLD} />
        <Ellipse cx="152.5" cy="33" rx="4.5" ry="3.5" fill={GOLD} />
      </G>
    ),
  },
  safety: {
    eyes: 'happy',
    arms: ['M50 118C46 126 50 134 56 134', 'M110 118C114 126 110 134 104 134'],
    held: (
      <G>
        <Path
          d="M80 98L107 106V126C107 141 95 151 80 156C65 151 53 141 53 126V106Z"
          fill={BLUE}
          stroke={PALE}
          strokeWidth={3}
        />
        <Line d="M69 126L77 134L92 117" color="#FFFFFF" width={6} />
        <Limb d="M52 133L54 134" />
        <Limb d="M108 133L106 134" />
      </G>
    ),
  },
  album: {
    eyes: 'happy',
    arms: ['M50 118C46 126 50 134 56 134', 'M110 118C114 126 110 134 104 134'],
    held: (
      <G>
        <Rect x="52" y="106" width="56" height="42" rx="6" fill="#FFFFFF" />
        <Rect x="57" y="111" width="46" height="28" rx="3" fill="#A9D3FF" />
        <Circle cx="92" cy="119" r="4.5" fill={GOLD} />
        <Path
          d="M57 136V134L70 122L80 132L88 126L103 137C103 138 102 139 100 139H60C58 139 57 138 57 136Z"
          fill={BLUE}
        />
        <Limb d="M53 135L54 136" />
        <Limb d="M106 136L107 135" />
      </G>
    ),
  },
  empty: {
    eyes: 'shut',
    arms: [],
    held: (
      <G>
        <Path d="M34 112H126L120 156C120 158 118 160 116 160H44C42 160 40 158 40 156Z" fill="#E9B98C" />
        <Path d="M34 112H126L124 124H36Z" fill="#DCA676" />
        <Rect x="26" y="104" width="108" height="12" rx="4" fill="#F7D9B8" />
        <Limb d="M58 108L58 111" />
        <Limb d="M102 108L102 111" />
        <Line d="M128 40H140L128 54H140M146 22H155L146 32H155" color={BLUE} />
      </G>
    ),
  },
};
