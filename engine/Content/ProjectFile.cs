using System.Collections.Generic;
using System.Globalization;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>Reads the layers and tags of the project: <c>{ "layers": { "10": "INTERACT" }, "tags": ["…"] }</c>.</summary>
internal static class ProjectFile
{
    public static void Apply(string source)
    {
        var project = JObject.Parse(source);
        var layers = new Dictionary<int, string>();
        foreach (var layer in project["layers"]?.Children<JProperty>() ?? [])
            layers[int.Parse(layer.Name, CultureInfo.InvariantCulture)] = (string)layer.Value!;
        Layers.Define(layers);
        Tags.Define(project["tags"]?.ToObject<string[]>() ?? []);
    }
}
