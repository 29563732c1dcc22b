using System;
using System.Linq;
using System.Numerics;
using Client.TeacherPlatform.Utility;
using EngineWidgets;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Writes a dressed and arranged interface sketch as the source of a template.</summary>
internal sealed class InterfaceWriter(ComponentKinds kinds, Controllers controllers)
{
    private const float Gap = 16;
    private const float Cell = 150;
    private const float FullHeight = 76;
    public const string Font = "FontData/Fredoka/Fredoka SDF";

    private static readonly string[] LayoutGroups = ["horizontalLayoutGroup", "verticalLayoutGroup", "gridLayoutGroup", "FlowLayoutGroup"];

    public JObject Write(SketchObject thing, bool fillsScreen, bool isForAdults)
    {
        var types = kinds.TypesOf(thing.Kinds).ToList();
        if (thing.Parent is { } parent && parent.Is(LayoutGroups) && !types.Contains(typeof(UiLayoutElement)))
            types.Add(typeof(UiLayoutElement));
        var components = new JArray { Rectangle(thing, fillsScreen) };
        var graphic = types.Find(static type => type.IsAssignableTo(typeof(UiGraphic)));
        var takesPointer = types.Exists(TakesPointer);
        // A list can be dragged between its entries too, so there must be something to touch.
        if (graphic == null && (thing.Look.Sprite != null || takesPointer))
            types.Insert(0, graphic = typeof(UiImage));
        foreach (var type in types.Where(type => type != typeof(UiRect) && !(type == typeof(UiTint) && graphic != null)))
        {
            var component = new JObject { ["type"] = ProgramTypes.NameOf(type) };
            if (type == graphic)
                WriteGraphic(component, type, thing, isForAdults, takesPointer);
            else
                WriteParts(component, type, thing);
            components.Add(component);
        }

        var source = new JObject { ["name"] = thing.Name, ["components"] = components };
        var isFirstPage = thing.Parent is { Look.HasPages: true } && thing.Parent.Children.Find(static child => child.Look.Place == SketchPlace.Over) == thing;
        if (thing.Look.Place == SketchPlace.Over && !isFirstPage)
            source["active"] = false;
        if (thing.Children.Count > 0)
        {
            var backFirst = thing.Children.OrderBy(static child => child.Look.Place != SketchPlace.Back);
            source["children"] = new JArray(backFirst.Select(child => Write(child, fillsScreen: false, isForAdults)));
        }

        return source;
    }

    private static JObject Rectangle(SketchObject thing, bool fillsScreen)
    {
        var around = thing.Parent?.Area ?? thing.Area;
        if (fillsScreen || (thing.Parent != null && Covers(thing.Area, around)))
            return new JObject
            {
                ["type"] = nameof(UiRect),
                ["anchorMin"] = Pair(Vector2.Zero),
                ["anchorMax"] = Pair(Vector2.One),
                ["sizeDelta"] = Pair(Vector2.Zero),
            };
        // Elements keep their distance from the side of the screen that they are near to, whatever its proportions.
        var anchor = thing.Parent == null
            ? new Vector2(0.5f)
            : new Vector2(Side(thing.Area.Centre.X, around.X, around.Width), Side(thing.Area.Centre.Y, around.Y, around.Height));
        return new JObject
        {
            ["type"] = nameof(UiRect),
            ["anchorMin"] = Pair(anchor),
            ["anchorMax"] = Pair(anchor),
            ["sizeDelta"] = Pair(thing.Area.Size),
            ["anchoredPosition"] = Pair(thing.Parent == null ? Vector2.Zero : thing.Area.Centre - around.Position - around.Size * anchor),
        };
    }

    private static bool Covers(Rect area, Rect around) => Vector2.Distance(area.Position, around.Position) < 1 && Vector2.Distance(area.Size, around.Size) < 1;

    private static float Side(float middle, float from, float length) => length < 700 ? 0.5f : ((middle - from) / length) switch
    {
        < 0.25f => 0,
        > 0.75f => 1,
        _ => 0.5f,
    };

    private static bool TakesPointer(Type type) =>
        type == typeof(PointerTriggers)
            || type.IsAssignableTo(typeof(IPointerDown))
            || type.IsAssignableTo(typeof(IPointerClick))
            || type.IsAssignableTo(typeof(IDrag));

    private static void WriteGraphic(JObject component, Type type, SketchObject thing, bool isForAdults, bool takesPointer)
    {
        var look = thing.Look;
        if (type.IsAssignableTo(typeof(RichText)))
        {
            component["text"] = look.Text ?? "";
            component["font"] = Font;
            component["fontSize"] = Round(look.Size);
            component["autoSize"] = true;
            component["minSize"] = 10;
            component["maxSize"] = Round(look.Size);
            component["alignment"] = nameof(UiAlignment.MiddleCentre);
            component["colour"] = look.Colour.ToHex();
            component["takesPointer"] = takesPointer;
            if (!type.IsAssignableTo(typeof(TeacherDashboardText)))
                return;
            // The style brings the font of the language; size and colour are ours.
            component["styleType"] = isForAdults ? nameof(Style.vBodyHeader) : nameof(Style.MGOpen40);
            component["styleColourEnabled"] = false;
            if (look.TextKey != null)
                component["localisationKey"] = look.TextKey;
            return;
        }

        if (look.Sprite == null)
            component["colour"] = "#FFFFFF00";
        else
            component[type == typeof(UiPicture) ? "texture" : "sprite"] = look.Sprite;
        if (look.Sprite != null && look.Colour != Color.White)
            component["colour"] = look.Colour.ToHex();
        if (type.IsAssignableTo(typeof(UiImage)) && look.Sprite != null)
            component[look.IsStretched ? "kind" : "preserveAspect"] = look.IsStretched
                ? nameof(UiImageKind.Sliced)
                : thing.Look.Place != SketchPlace.Back && thing.Parent != null;
        // Small elements have finer corners.
        if (look.IsStretched && thing.Area.Height < FullHeight && type != typeof(UiPicture))
            component["pixelsPerUnitMultiplier"] = Round(FullHeight / thing.Area.Height);
        if (!takesPointer && thing.Children.Count == 0)
            component["takesPointer"] = false;
    }

    /// <summary>Links a control with the parts of it that move.</summary>
    private void WriteParts(JObject component, Type type, SketchObject thing)
    {
        if (type == typeof(UiCanvas))
            component["mode"] = thing.Parent == null ? nameof(UiCanvasMode.Camera) : nameof(UiCanvasMode.World);
        if (type == typeof(Animator) && controllers.Find(thing, thing.Root.Name) is { } controller)
            component["controller"] = controller;
        if (type.IsAssignableTo(typeof(UiScrollView)))
        {
            Link(component, "content", thing, "Content");
            Link(component, "viewport", thing, "Viewport");
            component["horizontal"] = false;
        }
        else if (type == typeof(UiLayoutElement))
        {
            // What the template itself holds has its place; the group is for what code adds.
            component["ignored"] = thing.Parent is { } parent && parent.Is(LayoutGroups);
        }
        else if (type.IsAssignableTo(typeof(UiLayoutGroup)))
        {
            component["spacing"] = type.IsAssignableTo(typeof(UiLinearLayout)) ? Gap : Pair(new Vector2(Gap));
            component["alignment"] = nameof(UiAlignment.MiddleCentre);
            if (type == typeof(UiGrid))
                component["cellSize"] = Pair(new Vector2(Cell));
        }
        else if (type.IsAssignableTo(typeof(TeacherDashboardButton)))
        {
            component["shouldAnimate"] = true;
            if (thing.Is("rawImage") || thing.Look is not { Text: null, Sprite: "Looks/Button" or "Looks/Round" })
                return;
            // Below the pointer the plate itself lights up.
            component["buttonIcon"] = LinkTo(thing);
            component["buttonHoverOverSprite"] = thing.Look.Sprite + "Lit";
        }
        else if (type == typeof(UiSlider))
        {
            Link(component, "handle", thing, "Handle");
        }
    }

    private static void Link(JObject component, string setting, SketchObject thing, string name)
    {
        if (thing.All.FirstOrDefault(below => below.Name == name) is { } part)
            component[setting] = LinkTo(part);
    }

    private static string LinkTo(SketchObject part) =>
        "@" + (part.Root.IsInScene ? $"{part.Root.Name}/{part.Path}" : part.Path);

    private static JArray Pair(Vector2 value) => [Round(value.X), Round(value.Y)];

    private static double Round(float value) => Math.Round(value, 1);
}
