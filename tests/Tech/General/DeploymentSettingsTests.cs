/*
 * Checks that DeploymentSettings takes valid values from its JSON file, reports invalid ones in a
 * single error and keeps secrets out of the log.
 */
using System.IO;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class DeploymentSettingsTests : FlowTestBase
{
    [Theory]
    [InlineData("""{ "Backend": "example.org" }""", "example.org", null)]
    [InlineData("""{ "Backend": "https://example.org:81/" }""", "example.org:81", null)]
    [InlineData("""{ "Backend": "http://127.0.0.1:81" }""", "http://127.0.0.1:81", null)]
    [InlineData("""{ "Backend": "http://example.org" }""", "", "not a domain")]
    [InlineData("""{ "Backend": "example.org/path" }""", "", "not a domain")]
    [InlineData("""{ "Backend": "example.org", "Geolocation": "file:///etc/passwd" }""", "example.org", "Geolocation")]
    [InlineData("{\n \"WorldSecret\": \"sesame\n }", "", "line ")]
    [InlineData("""{ "WorldSecret": { "sesame": 1 } }""", "", "line 1")]
    public void DeploymentSettingsAcceptOnlyValidValuesAndLogNoSecrets(string json, string backend, string? error)
    {
        var file = Path.Combine(Own(new TemporaryFolder()).Path, "deployment.json");
        File.WriteAllText(file, json);
        var settings = DeploymentSettings.Read(file);
        Assert.Equal(backend, settings.Backend);
        var errors = TakeErrors();
        Assert.Equal(error == null ? 0 : 1, errors.Count);
        Assert.All(errors, message => Assert.Contains(error!, message));
        // The word occurs once as an unfinished value and once as a property name, and neither may
        // be quoted in a message.
        Assert.All(errors, static message => Assert.DoesNotContain("sesame", message));
    }

    [Fact]
    public void DeploymentSettingsExampleSetsNothing()
    {
        var example = ProjectFolder.PathOf("content/deployment.example.json");
        Assert.True(File.Exists(example));
        // The strict comparison covers the public members, so a value added to the example that
        // differs from its default fails here.
        Assert.Equivalent(new DeploymentSettings(), DeploymentSettings.Read(example), strict: true);
    }
}
