import { lookup } from 'node:dns';
import { BlockList } from 'node:net';

/** Networks that are this computer, the one around it, or nobody's. */
const OWN = {
  ipv4: [
    '0.0.0.0/8',
    '10.0.0.0/8',
    '100.64.0.0/10',
    '127.0.0.0/8',
    '169.254.0.0/16',
    '172.16.0.0/12',
    '192.0.0.0/24',
    '192.168.0.0/16',
    '198.18.0.0/15',
    '224.0.0.0/3',
  ],
  ipv6: ['::/127', '64:ff9b:1::/48', '2002::/16', 'fc00::/7', 'fe80::/10', 'ff00::/8'],
};
const own = new BlockList();
for (const [family, networks] of Object.entries(OWN)) {
  for (const network of networks) {
    const [address, bits] = network.split('/');
    own.addSubnet(address, Number(bits), family);
  }
}

/** Whether everybody on the internet can reach the address. */
export const isPublic = (address) => !own.check(address, address.includes(':') ? 'ipv6' : 'ipv4');

/** For Node's requests, in place of the usual look-up of names: it is this answer that the connection goes to. */
export function lookUpPublic(name, options, done) {
  lookup(name, { ...options, all: true }, (error, found = []) => {
    const reached = found.filter(({ address }) => isPublic(address));
    if (error || !reached.length) return done(error ?? new Error(`${name} is no public server`));
    if (options.all) done(null, reached);
    else done(null, reached[0].address, reached[0].family);
  });
}
