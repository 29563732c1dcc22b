/*
 * Checks what Application tells the game about its surroundings and which addresses it agrees to
 * open. The address test restarts the host with an opener that only records its argument, so no
 * browser starts. The other tests pass a time zone, a culture or a lookup of variables straight
 * in, which keeps them independent of the machine's own settings.
 */
using System;
using System.Globalization;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Core;

public sealed class ApplicationTests : EngineTest
{
    /// <summary>
    /// A null stands for a refusal: false is returned, the opener is not called and one message is
    /// logged. Accepted addresses are escaped, so a space becomes %20 and ü becomes %C3%BC. On
    /// Unix, .NET reads "/etc/passwd" as an absolute file address, so being absolute is not enough.
    /// </summary>
    [Theory]
    [InlineData("https://example.org/a b?q=ü", "https://example.org/a%20b?q=%C3%BC")]
    [InlineData("mailto:teacher@example.org", "mailto:teacher@example.org")]
    [InlineData("file:///etc/passwd", null)]
    [InlineData("itms-apps://itunes.apple.com/app/id1", "itms-apps://itunes.apple.com/app/id1")]
    [InlineData("/etc/passwd", null)]
    [InlineData("example.org", null)]
    [InlineData("javascript:alert(1)", null)]
    public void ApplicationOpensOnlyWebMailAndAppStoreAddresses(string address, string? opened)
    {
        string? actual = null;
        Restart(new EngineOptions { AddressOpener = Open });
        Assert.Equal(opened != null, Application.OpenUrl(address));
        Assert.Equal(opened, actual);
        Assert.Equal(opened == null ? 1 : 0, TakeLog().Count);

        bool Open(string target)
        {
            actual = target;
            return true;
        }
    }

    [Theory]
    [InlineData("Asia/Shanghai", "China Standard Time")]
    [InlineData("Asia/Urumqi", "China Standard Time")]
    [InlineData("Europe/Berlin", "W. Europe Standard Time")]
    public void ApplicationReportsTimeZonesByTheirWindowsNames(string zone, string name) =>
        Assert.Equal(name, Application.NameOf(TimeZoneInfo.FindSystemTimeZoneById(zone)));

    /// <summary>
    /// Script and region are dropped, and the empty name is the invariant culture, which has no
    /// language.
    /// </summary>
    [Theory]
    [InlineData("zh-Hans-CN", "Chinese")]
    [InlineData("pt-BR", "Portuguese")]
    [InlineData("", "Unknown")]
    public void ApplicationReportsLanguagesByTheirEnglishNames(string culture, string name) =>
        Assert.Equal(name, Application.NameOf(new CultureInfo(culture)));

    /// <summary>
    /// The order is LC_ALL, LC_MESSAGES, then the last one. "C.UTF-8" names no language but is not
    /// empty, so it ends the search and zh_CN is not reached.
    /// </summary>
    [Theory]
    [InlineData("", "", "es_MX.UTF-8", "Spanish")]
    [InlineData("", "zh_CN", "es_MX.UTF-8", "Chinese")]
    [InlineData("C.UTF-8", "zh_CN", "es_MX.UTF-8", "Unknown")]
    [InlineData(null, null, null, "Unknown")]
    public void ApplicationReadsItsLanguageFromTheFirstLocaleVariableThatIsNotEmpty(string? all, string? messages, string? lang, string name)
    {
        var language = Application.FindLanguage(variable => variable switch { "LC_ALL" => all, "LC_MESSAGES" => messages, _ => lang });
        Assert.Equal(name, Application.NameOf(language));
    }
}
