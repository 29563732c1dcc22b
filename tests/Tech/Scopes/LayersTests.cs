/*
 * Takes each number and name under "layers" in project.json, turns the name into a member name and
 * compares the numbers; a layer without an enum member fails too, because Enum.Parse throws.
 */
using System;
using System.Globalization;
using System.IO;
using Newtonsoft.Json.Linq;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class LayersTests : FlowTestBase
{
    [Fact]
    public void LayersHaveTheSameNumbersInContentAndCode()
    {
        var project = JObject.Parse(File.ReadAllText(ProjectFolder.PathOf("content/assets/project.json")));
        Assert.All(project["layers"]!.Children<JProperty>(), static layer =>
        {
            var member = Enum.Parse<Client.Layers>(AssetHelper.SanitizeMemberName((string?)layer.Value));
            Assert.Equal((int)member, int.Parse(layer.Name, CultureInfo.InvariantCulture));
        });
    }
}
