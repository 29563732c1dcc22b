using System;
using System.Linq;
using Client.Animations;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Animators;

/// <summary>Checks that a model's tables of sounds, effects and animated textures are on the root of its template, where the program reads them.</summary>
public sealed class AnimationTableCheckStep : IContentStep
{
    private static readonly Type[] Tables = [typeof(FMODEventDict), typeof(FXEventDict), typeof(ModelTexAnimDict)];

    public string Name => "animation-tables";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => AssetFiles.IsSource(file, ".template.json") ? "all" : null;

    public void Run(ContentContext context)
    {
        foreach (var file in context.Files)
        {
            var text = context.ReadText(file);
            // Parsing every template would be slow, and the names of all table classes end with "Dict".
            if (text.Contains("Dict\"", StringComparison.Ordinal))
                CheckChildren(context, file, context.ReadJson(file), "");
        }
    }

    private static void CheckChildren(ContentContext context, string file, JToken parent, string path)
    {
        foreach (var child in parent["children"] ?? new JArray())
        {
            var place = $"{path}/{(string?)child["name"]}".TrimStart('/');
            foreach (var component in child["components"] ?? new JArray())
            {
                if ((string?)component["type"] is { } name && context.ComponentType(name) is { } type && Tables.Any(type.IsAssignableTo))
                {
                    var reason = $"the root of the template must have the {name}: it is read only there";
                    context.Problem(file, component.Line, place, reason);
                }
            }

            CheckChildren(context, file, child, place);
        }
    }
}
