using Tech.Pellora.Browser;

namespace Velmont.Tech.Pellora.Browser;

/// <summary>Shows the sign-in pages in the browser of an Android device, whose tab closes by itself.</summary>
public sealed class AndroidChromeCustomTabBrowser : MobileBrowser
{
    protected override void Launch(string url) => AndroidChromeCustomTab.LaunchUrl(url);
}
