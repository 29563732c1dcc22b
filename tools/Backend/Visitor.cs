using System;
using System.Net.Http;
using System.Threading.Tasks;

namespace Backend;

/// <summary>Stands in for the person at the browser, and chooses an account on the sign-in page.</summary>
public static class Visitor
{
    internal const string SecretHeader = "Sign-In-Secret";

    /// <summary>Follows a link of the sign-in page, which leads back to the program.</summary>
    /// <param name="address">The page that the program opens in the browser.</param>
    /// <param name="account">The account to choose; "" cancels the sign-in.</param>
    /// <param name="secret">The sign-in secret of a personal backend.</param>
    public static async Task Visit(string address, string account, string? secret = null)
    {
        using var browser = new HttpClient();
        if (secret != null)
            browser.DefaultRequestHeaders.Add(SecretHeader, secret);
        var click = account == "" ? "refuse=yes" : "account=" + Uri.EscapeDataString(account);
        using var response = await browser.GetAsync($"{address}&{click}").ConfigureAwait(false);
        response.EnsureSuccessStatusCode();
    }
}
