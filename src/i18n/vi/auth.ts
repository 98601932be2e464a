import type { Texts } from '../texts';

export const auth: Texts['auth'] = {
  accountMigration: {
    resume: 'Tiếp tục chuyển tài khoản',
    title: 'Cần xác nhận chuyển tài khoản',
    message: 'Chúng tôi đang kiểm tra việc chuyển tài khoản của bạn. Vui lòng kiểm tra kết nối và thử lại.',
    retry: 'Kiểm tra trạng thái',
  },
  signInTitle: 'Liên kết tài khoản để tiếp tục',
  device: {
    title: 'Tài khoản trên thiết bị này',
    open: 'Tài khoản riêng của bạn trên thiết bị này',
    text: 'Mỗi người dùng ứng dụng ở đây có thể có tài khoản với nhân vật, cuộc trò chuyện và tín dụng riêng. Chỉ cần một cái tên, không cần email hay mật khẩu. Mọi thứ ở lại trên thiết bị này.',
    failed: 'Không mở được tài khoản. Vui lòng thử lại.',
    leaveGuest: 'Bạn sẽ để lại những gì có ở đây với tư cách khách: nhân vật, cuộc trò chuyện và tín dụng.',
  },
  googleSignIn: 'Đăng nhập bằng Google',
  appleSignIn: 'Đăng nhập bằng Apple',
  switchAccount: {
    google: {
      title: 'Chuyển tài khoản',
      message:
        'Tài khoản Google này đã được một tài khoản khác sử dụng.\nBạn có muốn chuyển sang tài khoản đó không?\n\n※Khi chuyển, tín dụng của tài khoản hiện tại sẽ bị mất.',
      cancel: 'Hủy',
      confirm: 'Chuyển',
    },
    apple: {
      title: 'Chuyển tài khoản',
      message:
        'Tài khoản Apple này đã được một tài khoản khác sử dụng.\nBạn có muốn chuyển sang tài khoản đó không?\n\n※Khi chuyển, tín dụng của tài khoản hiện tại sẽ bị mất.',
      cancel: 'Hủy',
      confirm: 'Chuyển',
    },
  },
  signInBenefits: {
    bonusPoints: 'Tặng 300 tín dụng!',
    dataPersistence: 'Dữ liệu được giữ lại khi đổi thiết bị',
    secureAccount: 'Bảo vệ tài khoản an toàn',
    bonusReceived: 'Đã nhận thưởng đăng nhập!',
  },
  modal: {
    title: 'Liên kết tài khoản để tiếp tục',
    description: 'Liên kết tài khoản để nhận 300 tín dụng',
    cancel: 'Hủy',
  },
  signInError: {
    title: 'Lỗi đăng nhập',
    googleMessage: 'Đăng nhập Google thất bại. Vui lòng thử lại.',
    appleMessage: 'Đăng nhập Apple thất bại. Vui lòng thử lại.',
    playServicesNotAvailable: 'Google Play Services không khả dụng hoặc phiên bản cũ. Vui lòng cập nhật.',
  },
  errors: {
    credentialAlreadyInUse:
      'Tài khoản {{provider}} này đã được sử dụng. Vui lòng khởi động lại ứng dụng và thử lại.',
    signInWithExistingFailed:
      'Đăng nhập bằng tài khoản {{provider}} thất bại. Vui lòng khởi động lại ứng dụng và thử lại.',
  },
};
