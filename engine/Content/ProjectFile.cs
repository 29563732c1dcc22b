/*
 * Parses the project's JSON and hands its sections to Layers, Tags and TextColors in turn; a
 * missing section is passed on as an empty collection.
 */
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>Reads the names that the project defines.</summary>
/// <remarks><c>{ "layers": { "10": "INTERACT" }, "tags": ["…"], "textColours": { "red": "#D2353C" } }</c></remarks>
internal static class ProjectFile
{
    public static void Apply(string source)
    {
        var project = JObject.Parse(source);
        var layers = new Dictionary<int, string>();
        // A key that isn't an integer throws before anything is defined. Keys of equal value, such
        // as "10" and "010", keep the later name.
        foreach (var layer in project["layers"]?.Children<JProperty>() ?? [])
            layers[int.Parse(layer.Name, CultureInfo.InvariantCulture)] = (string)layer.Value!;
        Layers.Define(layers);
        Tags.Define(project["tags"]?.ToObject<string[]>() ?? []);
        var colors = project["textColours"]?.ToObject<Dictionary<string, string>>() ?? [];
        TextColors.Define(colors.Select(static color => KeyValuePair.Create(color.Key, Color.FromHex(color.Value))));
    }
}
