using System;
using System.Linq;
using System.Numerics;
using Client.TeacherPlatform.Utility;
using EngineWidgets;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Writes the JSON source of a UI template that has been styled and laid out.</summary>
internal sealed class InterfaceWriter(ComponentKinds kinds, Controllers controllers)
{
    public const string Font = "FontData/Fredoka/Fredoka SDF";

    /// <summary>The gap between the elements that code adds to a layout group.</summary>
    private const float Gap = 16;

    /// <summary>The size of the cells of a grid.</summary>
    private const float CellSize = 150;

    /// <summary>The height below which the borders of a sliced image get smaller.</summary>
    private const float FullBorderHeight = 76;

    /// <summary>The length of a parent from which its elements are anchored to its sides.</summary>
    private const float MinAnchoredLength = 700;

    private static readonly string[] LayoutGroups = ["horizontalLayoutGroup", "verticalLayoutGroup", "gridLayoutGroup", "FlowLayoutGroup"];

    public JObject Write(SketchObject thing, bool fillsScreen, bool isForAdults)
    {
        var source = new JObject { ["name"] = thing.Name, ["components"] = Components(thing, fillsScreen, isForAdults) };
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

    private JArray Components(SketchObject thing, bool fillsScreen, bool isForAdults)
    {
        var types = kinds.TypesOf(thing.Kinds).ToList();
        if (thing.Parent is { } parent && parent.Is(LayoutGroups) && !types.Contains(typeof(UiLayoutElement)))
            types.Add(typeof(UiLayoutElement));
        var components = new JArray { Rectangle(thing, fillsScreen) };
        var graphic = types.Find(static type => type.IsAssignableTo(typeof(UiGraphic)));
        var takesPointer = types.Exists(TakesPointer);
        // Controls need a graphic that takes the pointer. A list, for example, can also be dragged between its entries.
        if (graphic == null && (thing.Look.Sprite != null || takesPointer))
        {
            graphic = typeof(UiImage);
            types.Insert(0, graphic);
        }

        foreach (var type in types.Where(type => type != typeof(UiRect) && !(type == typeof(UiTint) && graphic != null)))
        {
            var component = new JObject { ["type"] = ProgramTypes.NameOf(type) };
            if (type != graphic)
                WriteSettings(component, type, thing);
            else if (type.IsAssignableTo(typeof(RichText)))
                WriteText(component, type, thing.Look, isForAdults, takesPointer);
            else
                WritePicture(component, type, thing, takesPointer);
            components.Add(component);
        }

        return components;
    }

    private static JObject Rectangle(SketchObject thing, bool fillsScreen)
    {
        var around = thing.Parent?.Area ?? thing.Area;
        if (fillsScreen || (thing.Parent != null && Covers(thing.Area, around)))
        {
            return new JObject
            {
                ["type"] = nameof(UiRect),
                ["anchorMin"] = Pair(Vector2.Zero),
                ["anchorMax"] = Pair(Vector2.One),
                ["sizeDelta"] = Pair(Vector2.Zero),
            };
        }

        // Elements keep their distance from the nearest side of the screen, whatever its aspect ratio is.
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

    /// <summary>The anchor of an element on one axis: the nearest side of a large parent, or else the centre.</summary>
    private static float Side(float middle, float from, float length) => length < MinAnchoredLength ? 0.5f : ((middle - from) / length) switch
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

    private static void WriteText(JObject component, Type type, SketchLook look, bool isForAdults, bool takesPointer)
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
        // The style sets the font of the language, but must not change the size and colour.
        component["styleType"] = isForAdults ? nameof(Style.vBodyHeader) : nameof(Style.MGOpen40);
        component["styleColourEnabled"] = false;
        if (look.TextKey != null)
            component["localisationKey"] = look.TextKey;
    }

    private static void WritePicture(JObject component, Type type, SketchObject thing, bool takesPointer)
    {
        var look = thing.Look;
        if (look.Sprite == null)
            component["colour"] = "#FFFFFF00";
        else
            component[type == typeof(UiPicture) ? "texture" : "sprite"] = look.Sprite;
        if (look.Sprite != null && look.Colour != Color.White)
            component["colour"] = look.Colour.ToHex();
        if (look.Sprite != null && type.IsAssignableTo(typeof(UiImage)))
        {
            if (look.IsStretched)
                component["kind"] = nameof(UiImageKind.Sliced);
            else
                component["preserveAspect"] = look.Place != SketchPlace.Back && thing.Parent != null;
        }

        if (look.IsStretched && thing.Area.Height < FullBorderHeight && type != typeof(UiPicture))
            component["pixelsPerUnitMultiplier"] = Round(FullBorderHeight / thing.Area.Height);
        if (!takesPointer && thing.Children.Count == 0)
            component["takesPointer"] = false;
    }

    /// <summary>Writes the settings of a component that is not a graphic, such as the links from a control to its parts.</summary>
    private void WriteSettings(JObject component, Type type, SketchObject thing)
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
            // The objects of the template are laid out already. The group arranges only those that code adds.
            component["ignored"] = thing.Parent is { } parent && parent.Is(LayoutGroups);
        }
        else if (type.IsAssignableTo(typeof(UiLayoutGroup)))
        {
            component["spacing"] = type.IsAssignableTo(typeof(UiLinearLayout)) ? Gap : Pair(new Vector2(Gap));
            component["alignment"] = nameof(UiAlignment.MiddleCentre);
            if (type == typeof(UiGrid))
                component["cellSize"] = Pair(new Vector2(CellSize));
        }
        else if (type.IsAssignableTo(typeof(TeacherDashboardButton)))
        {
            component["shouldAnimate"] = true;
            if (thing.Is("rawImage") || thing.Look is not { Text: null, Sprite: "Looks/Button" or "Looks/Round" })
                return;
            // The button's own background lights up when the pointer is over it.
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
