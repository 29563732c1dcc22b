/*
 * Opens the address through Java calls: a builder makes the tab's intent, Uri.parse converts the
 * string, and the current activity launches it. The wrappers are disposed when the method ends.
 */
using Tech.Engine.Java;

namespace Tech.Pellora.Browser;

/// <summary>Opens a web page in an in-app tab of the device's browser.</summary>
public static class AndroidChromeCustomTab
{
    public static void LaunchUrl(string url)
    {
        using var activity = JavaMachine.CurrentActivity();
        using var builder = JavaMachine.Required.New("android.support.customtabs.CustomTabsIntent$Builder");
        using var intent = builder.Call<IJavaObject>("build");
        using var addresses = JavaMachine.FindClass("android.net.Uri");
        using var address = addresses.Call<IJavaObject>("parse", url);
        intent.Call("launchUrl", activity, address);
    }
}
