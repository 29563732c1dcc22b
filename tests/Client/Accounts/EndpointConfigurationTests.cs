/*
 * Checks the addresses that Configuration derives from an endpoint, a domain, a region and the
 * China flag. The identity provider and the service have separate addresses, so both are compared,
 * also after the region has changed.
 */
using System;
using Tech.Pellora;
using Tests.Support;
using Xunit;

namespace Tests.Accounts;

/// <summary>Tests of the addresses that requests to the backend are sent to.</summary>
public sealed class EndpointConfigurationTests : FlowTestBase
{
    [Theory]
    [InlineData(Endpoint.VelmontWorld, "a.com", "eu", false, "https://eu.a.com/auth", "https://eu.a.com/world/api/")]
    [InlineData(Endpoint.VelmontClassroom, "a.com", "", false, "https://a.com/auth", "https://a.com/classroom/api/")]
    [InlineData(Endpoint.VelmontReports, "a.com", null, false, "https://a.com/auth", "https://a.com/reports/")]
    [InlineData(Endpoint.VelmontWorld, "a.com.b.com", null, true, "https://a.cn.b.cn/auth", "https://a.cn.b.cn/world/api/")]
    [InlineData(Endpoint.VelmontWorld, "http://127.0.0.1:81", null, false, "http://127.0.0.1:81/auth", "http://127.0.0.1:81/world/api/")]
    [InlineData(Endpoint.VelmontWorld, "http://a.com", null, false, "https://a.com/auth", "https://a.com/world/api/")]
    public void EndpointConfigurationBuildsServiceAddresses(Endpoint endpoint, string domain, string? region, bool china, string provider, string service)
    {
        var configuration = Configuration.GetConfiguration(endpoint, domain, region, false, china);
        Assert.Equal(provider, configuration.IdentityServer.AbsoluteUri);
        Assert.Equal(service, configuration.ServiceUrl.AbsoluteUri);
    }

    [Fact]
    public void ChangeOfRegionMovesTheServiceButNotTheIdentityProvider()
    {
        var configuration = Configuration.GetConfiguration(Endpoint.VelmontWorld, "a.com", "eu", fromLauncher: false, fromChina: false);
        // The identity provider keeps the region given at creation, so the sign-in stays at "eu"
        // while the service moves to "us".
        configuration.SetRegion("us");
        Assert.Equal("https://eu.a.com/auth", configuration.IdentityServer.AbsoluteUri);
        Assert.Equal("https://us.a.com/world/api/", configuration.ServiceUrl.AbsoluteUri);
    }

    /// <summary>
    /// Both endpoints are refused with the same exception type, so the message has to show which
    /// address was missing.
    /// </summary>
    [Theory]
    [InlineData(Endpoint.None, "service :")]
    [InlineData(Endpoint.VelmontAuth, "identity provider : ")]
    public void EndpointConfigurationRejectsEndpointsWithoutAClient(Endpoint endpoint, string missingPart) => Assert.Contains(
        $"Endpoint doesn't have a corresponding {missingPart}",
        Assert.Throws<ArgumentException>(() => Configuration.GetConfiguration(endpoint, "a.com", null, false, false)).Message);
}
