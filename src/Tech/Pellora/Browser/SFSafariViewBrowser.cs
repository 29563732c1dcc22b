using Tech.Engine;

namespace Tech.Pellora.Browser;

/// <summary>Shows the sign-in pages in the browser view of an Apple device, which must be closed afterwards. Not used at present.</summary>
/// <remarks><see cref="SecuredHttpClient"/> uses the Android browser on every mobile device.</remarks>
public sealed class SFSafariViewBrowser : MobileBrowser
{
    public override void Dismiss() => SFSafariView.Dismiss();

    protected override void Launch(string url) => SFSafariView.LaunchUrl(url);
}
