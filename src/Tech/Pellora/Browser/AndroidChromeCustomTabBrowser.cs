using Tech.Pellora.Browser;

namespace Velmont.Tech.Pellora.Browser;

/// <summary>Signs in through the browser of an Android device, whose tab goes away by itself.</summary>
public sealed class AndroidChromeCustomTabBrowser : MobileBrowser
{
    protected override void Launch(string url) => AndroidChromeCustomTab.LaunchUrl(url);
}
