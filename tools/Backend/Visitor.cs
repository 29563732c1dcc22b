using System;
using System.Net.Http;
using System.Threading.Tasks;

namespace Backend;

/// <summary>Follows the provider's pages in place of a person: it clicks on one account and says yes to everything.</summary>
public static class Visitor
{
    internal const string SecretHeader = "Sign-In-Secret";

    /// <param name="address">The page that the program wants to show.</param>
    /// <param name="account">The account to click on; "" says no.</param>
    /// <param name="secret">What a personal backend asks for.</param>
    public static async Task Visit(string address, string account, string? secret = null)
    {
        // Everything stays on this machine, whatever proxy the environment names.
        using var browser = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        if (secret != null)
            browser.DefaultRequestHeaders.Add(SecretHeader, secret);
        var click = account == "" ? "refuse=yes" : "account=" + Uri.EscapeDataString(account);
        using var response = await browser.GetAsync($"{address}&{click}").ConfigureAwait(false);
        response.EnsureSuccessStatusCode();
    }
}
