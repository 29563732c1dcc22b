/*
 * Checks how the client turns settings into the addresses it calls, how it reads a deployment
 * file, and how it builds a query. The address tests call Configuration directly, while the
 * settings tests write JSON to a file and let DeploymentSettings read it. Problems in settings and
 * queries are logged rather than thrown, so those tests collect them with TakeErrors.
 */
using System;
using System.IO;
using Tech.General;
using Tech.Pellora;
using Tests.Support;
using Velmont.Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;

namespace Tests.Accounts;

/// <summary>Where requests go.</summary>
public sealed class ConfigurationTests : FlowTestBase
{
    [Theory]
    [InlineData(Endpoint.VelmontWorld, "a.com", "eu", false, "https://eu.a.com/auth", "https://eu.a.com/world/api/")]
    [InlineData(Endpoint.VelmontClassroom, "a.com", "", false, "https://a.com/auth", "https://a.com/classroom/api/")]
    [InlineData(Endpoint.VelmontReports, "a.com", null, false, "https://a.com/auth", "https://a.com/reports/")]
    [InlineData(Endpoint.VelmontWorld, "a.com.b.com", null, true, "https://a.cn.b.cn/auth", "https://a.cn.b.cn/world/api/")]
    [InlineData(Endpoint.VelmontWorld, "http://127.0.0.1:81", null, false, "http://127.0.0.1:81/auth", "http://127.0.0.1:81/world/api/")]
    [InlineData(Endpoint.VelmontWorld, "http://a.com", null, false, "https://a.com/auth", "https://a.com/world/api/")]
    public void ServicesHaveTheirAddresses(Endpoint endpoint, string domain, string? region, bool china, string provider, string service)
    {
        var configuration = Configuration.GetConfiguration(endpoint, domain, region, false, china);
        Assert.Equal(provider, configuration.IdentityServer.AbsoluteUri);
        Assert.Equal(service, configuration.ServiceUrl.AbsoluteUri);
        // Removing the region changes the service's address but not the identity provider's: with
        // "eu", the provider stays at eu.a.com.
        configuration.SetRegion(null);
        Assert.Equal(provider, configuration.IdentityServer.AbsoluteUri);
        Assert.DoesNotContain("eu.", configuration.ServiceUrl.AbsoluteUri);
    }

    [Theory]
    [InlineData(Endpoint.None, "service :")]
    [InlineData(Endpoint.VelmontAuth, "identity provider : ")]
    public void SomeServicesHaveNoClient(Endpoint endpoint, string what) => Assert.Contains(
        $"Endpoint doesn't have a corresponding {what}",
        Assert.Throws<ArgumentException>(() => Configuration.GetConfiguration(endpoint, "a.com", null, false, false)).Message);

    /// <summary>
    /// An https scheme and a final slash are dropped from the backend. Http to another host than
    /// this computer, or a path, leaves the backend empty and logs an error. A bad Geolocation
    /// doesn't affect the backend beside it.
    /// </summary>
    [Theory]
    [InlineData("""{ "Backend": "example.org" }""", "example.org", null)]
    [InlineData("""{ "Backend": "https://example.org:81/" }""", "example.org:81", null)]
    [InlineData("""{ "Backend": "http://127.0.0.1:81" }""", "http://127.0.0.1:81", null)]
    [InlineData("""{ "Backend": "http://example.org" }""", "", "no domain")]
    [InlineData("""{ "Backend": "example.org/path" }""", "", "no domain")]
    [InlineData("""{ "Backend": "example.org", "Geolocation": "file:///etc/passwd" }""", "example.org", "Geolocation")]
    [InlineData("{\n \"WorldSecret\": \"sesame\n }", "", "line ")]
    [InlineData("""{ "WorldSecret": { "sesame": 1 } }""", "", "line 1")]
    public void DeploymentSettingsAreHeldToTheirRules(string json, string backend, string? error)
    {
        var file = Path.GetTempFileName();
        File.WriteAllText(file, json);
        Assert.Equal(backend, DeploymentSettings.Read(file).Backend);
        File.Delete(file);
        var errors = TakeErrors();
        Assert.Equal(error == null ? 0 : 1, errors.Count);
        // The null case never gets here with a message, because the count above has then been
        // asserted to be 0.
        Assert.All(errors, message => Assert.Contains(error!, message));
        // The error for an unreadable file gives the line but must not repeat a secret from it.
        Assert.All(errors, static message => Assert.DoesNotContain("sesame", message));
    }

    [Fact]
    public void TheExampleSetsNothing()
    {
        var settings = DeploymentSettings.Read(Path.Combine(AppContext.BaseDirectory, "../../../../content/deployment.example.json"));
        Assert.Equal("", settings.Backend);
        Assert.Empty(settings.Probes);
    }

    [Fact]
    public void AQueryKeepsTheOrderOfItsParameters()
    {
        // Setting "page" again replaces its value 0 by 7 but keeps its first place. The null
        // parameter is left out and reported.
        var query = new ParameterBuilder().AsPaged(0, 5).With("no", null).With("a", true).WithSort("Name", SortType.Descending).With("page", "7").BuildParams();
        Assert.Equal("[page, 7] [pageSize, 5] [a, True] [sortField, Name] [sortType, Descending]", string.Join(' ', query));
        Assert.Contains("no", Assert.Single(TakeErrors()));
    }
}
