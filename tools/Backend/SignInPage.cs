/*
 * Builds the sign-in page as one HTML string. Write splits the accounts by edition, and Choices
 * and Choice turn each into a link to the same address with the account's name as a parameter. The
 * links append "&amp;", so the address must already have a query. Visitor requests such links
 * directly, without reading the page.
 */
using System.Collections.Generic;
using System.Linq;
using System.Net;

namespace Backend;

/// <summary>The page on which a person chooses the account to sign in with.</summary>
internal static class SignInPage
{
    private const string Style = """
        body { max-width: 44em; margin: 3em auto; padding: 0 1em; font: 1.1em/1.5 sans-serif; color: #1f4b7f; }
        a { font-weight: bold; }
        small { color: #667; }
        """;

    /// <summary>The page in HTML. Accounts that cannot use the requesting edition come last.</summary>
    /// <param name="address">The address of this page, encoded for HTML.</param>
    public static string Write(string address, IReadOnlyList<Account> accounts, bool isForClassroom)
    {
        var edition = isForClassroom ? ServiceNames.Classroom : ServiceNames.World;
        var own = accounts.Where(account => account.IsFor(edition));
        // An array, because these accounts are both counted and listed. If there are none, their
        // heading is left out too.
        var others = accounts.Where(account => !account.IsFor(edition)).ToArray();
        var otherChoices = others.Length == 0 ? "" : $"<h2>Not for {Title(edition)}</h2>{Choices(address, others)}";
        return $"""
            <!DOCTYPE html>
            <html lang="en">
            <head><meta charset="utf-8"><title>Sign in</title><style>{Style}</style></head>
            <body>
            <h1>Who are you?</h1>
            {Choices(address, own)}
            {otherChoices}
            <p><a href="{address}&amp;refuse=yes">Cancel</a></p>
            </body>
            </html>
            """;
    }

    private static string Choices(string address, IEnumerable<Account> accounts) => string.Concat(accounts.Select(account => Choice(address, account)));

    private static string Choice(string address, Account account)
    {
        var name = WebUtility.HtmlEncode(account.Name);
        // An account without a description shows its full name. The text is encoded, since
        // characters such as "<" would otherwise become markup.
        var about = WebUtility.HtmlEncode(account.About ?? account.FullName);
        // An account for both editions gives "World and Teacher Platform".
        var editions = string.Join(" and ", new[] { ServiceNames.World, ServiceNames.Classroom }.Where(account.IsFor).Select(Title));
        return $"<p><a href=\"{address}&amp;account={name}\">{name}</a>: {about}<br><small>{editions}</small></p>\n";
    }

    private static string Title(string edition) => edition == ServiceNames.World ? "World" : "Teacher Platform";
}
