using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Writes a UI template with the bare objects and components that its layout class needs. An author arranges and draws them.</summary>
internal static class InterfaceWriter
{
    public static JObject Write(SketchObject thing, ComponentKinds kinds)
    {
        var types = kinds.TypesOf(thing.Kinds).Prepend(typeof(UiRect)).Distinct();
        var source = new JObject
        {
            ["name"] = thing.Name,
            ["components"] = new JArray(types.Select(static type => new JObject { ["type"] = ProgramTypes.NameOf(type) })),
        };
        if (thing.Children.Count > 0)
            source["children"] = new JArray(thing.Children.Select(child => Write(child, kinds)));
        return source;
    }
}
