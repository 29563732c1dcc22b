using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Gives the objects of an interface sketch their looks: buttons with signs, texts that say their names, cards behind them.</summary>
internal sealed class InterfaceLooks(PlaceRules rules, Colours colours, WordPictures pictures, InterfaceTexts texts)
{
    private const string Looks = "Looks/";
    private const float LetterSize = 30;
    private const float PictureSize = 120;

    /// <summary>Words that say what an object is, not what it is about.</summary>
    private static readonly HashSet<string> Technical =
    [
        "button", "btn", "text", "label", "title", "header", "typeset", "ui", "hud", "new", "prefab", "generic", "popup", "screen", "panel",
        "container", "layout", "holder", "content", "modal", "display", "footer", "page", "group", "root", "parent", "info", "element", "tp", "area",
    ];

    private static readonly string[] Texts = ["text", "plainText", "TeacherDashboardText"];
    private static readonly string[] Buttons = ["button", "toggle", "TeacherDashboardButton", "TeacherDashboardToggle", "TabControl"];
    private static readonly string[] Images = ["image", "rawImage"];

    private string _folder = "";

    public static bool IsText(SketchObject thing) => thing.Is(Texts) && !IsButton(thing);

    public static bool IsButton(SketchObject thing) => thing.Is(Buttons);

    public static bool IsImage(SketchObject thing) => thing.Is(Images);

    /// <summary>Dresses a template; <see cref="SketchObject.Look"/> of all its objects is set afterwards.</summary>
    /// <param name="folder">Where the template lies: its words help to find the texts.</param>
    /// <returns>What lies behind a template that fills the screen; null if it is as large as its content.</returns>
    public string? Dress(SketchObject root, string folder)
    {
        _folder = folder;
        var behind = rules.Behind(root.Name);
        root.Look = behind switch
        {
            "sky" => new SketchLook { Sprite = Looks + "Sky" },
            "paper" => new SketchLook { Sprite = Looks + "Paper" },
            _ => new SketchLook(),
        };
        var ground = root.Look.Sprite != null ? Ground.Sky : Ground.Nothing;
        if (behind == null)
            ground = DressOne(root, rules.Of(root.Name) with { Place = SketchPlace.Next }, ground);
        else if (behind == "popup" && root.Children.Count(static child => child.Children.Count > 0) != 1)
        {
            ground = Card(root, SketchPlace.Next);
            behind = null;
        }
        DressChildren(root, ground);
        return behind;
    }

    private void DressChildren(SketchObject thing, Ground ground)
    {
        // Those that came with the look of their parent have one already.
        foreach (var child in thing.Children.Where(static child => child.Look == new SketchLook()).ToArray())
        {
            var inner = DressOne(child, rules.Of(child.Name), ground);
            if (thing.Look.HasPages && child.Look.Place == SketchPlace.Next && !IsButton(child))
                child.Look = child.Look with { Place = SketchPlace.Over };
            DressChildren(child, inner);
        }
    }

    /// <summary>Returns what the children stand on.</summary>
    private Ground DressOne(SketchObject thing, PlaceRule rule, Ground ground)
    {
        if (IsButton(thing))
            return DressButton(thing, rule);
        if (IsText(thing))
            return DressText(thing, rule, ground);
        if (thing.Is("inputField", "dropdown"))
            return DressField(thing);
        if (thing.Is("slider"))
            return DressSlider(thing);
        if (thing.Children.Count > 0)
            return DressBox(thing, rule, ground);
        thing.Look = rule.Place == SketchPlace.Back
            ? new SketchLook { Place = SketchPlace.Back, Sprite = rule.Shape == "card" && thing.Parent is { Parent: null } ? Looks + "Sky" : null }
            : Picture(thing, rule);
        return ground;
    }

    private static Ground DressBox(SketchObject thing, PlaceRule rule, Ground ground)
    {
        var place = rule.Place == SketchPlace.Back ? SketchPlace.Next : rule.Place;
        // A card on a card would only be a frame around a frame.
        if (ground != Ground.Card && (rule.Shape == "card" || IsImage(thing)))
            return Card(thing, place);
        thing.Look = new SketchLook { Place = place, HasPages = rule.Shape == "pages" };
        return ground;
    }

    private static Ground Card(SketchObject thing, SketchPlace place)
    {
        thing.Look = new SketchLook { Place = place, Sprite = Looks + "Card", IsStretched = true };
        return Ground.Card;
    }

    private Ground DressButton(SketchObject thing, PlaceRule rule)
    {
        if (rule.Shape == "none")
        {
            thing.Look = new SketchLook { Place = rule.Place };
            return Ground.Nothing;
        }

        // "Button" alone is the one that goes on.
        if (OwnWords(thing).Length == 0)
            rule = rules.Of("OK");
        var colour = colours.In(thing.Name) ?? (rule.Colour == null ? colours.For(thing.Name) : colours[rule.Colour]);
        var hasContent = thing.Children.Count > 0 || thing.Is(Texts);
        var picture = hasContent || rule.Sign != null ? null : pictures.Find(thing.Name);
        var isRound = !hasContent && (rule.Shape == "round" || colours.In(thing.Name) != null);
        thing.Look = new SketchLook
        {
            Place = rule.Place,
            Sprite = Looks + (isRound ? "Round" : "Button"),
            IsStretched = !isRound,
            Colour = picture == null ? colour : colours["white"],
            Size = rule.Size ?? (picture == null ? 84 : 150),
        };
        if (thing.Is(Texts))
            thing.Look = Saying(thing, thing.Look);
        if (hasContent)
            return Ground.Button;
        if (picture != null)
            thing.Add("Picture", "image").Look = new SketchLook { Sprite = picture, Size = 104 };
        else if (rule.Sign != null)
            thing.Add("Sign", "image").Look = new SketchLook { Sprite = $"{Looks}Signs/{rule.Sign}", Size = thing.Look.Size * 0.5f };
        if (picture == null && !isRound)
        {
            var look = new SketchLook { Text = "OK", Size = LetterSize, Colour = colours["white"] };
            thing.Add("Label", "TeacherDashboardText").Look = OwnWords(thing).Length == 0 ? look : Saying(thing, look);
        }


        return Ground.Button;
    }

    private Ground DressText(SketchObject thing, PlaceRule rule, Ground ground)
    {
        thing.Look = Saying(thing, new SketchLook
        {
            Place = rule.Place is SketchPlace.Top ? SketchPlace.Top : SketchPlace.Next,
            Size = rule.Shape == "text" && ground != Ground.Button ? rule.Size ?? LetterSize : LetterSize,
            Colour = ground == Ground.Button ? colours["white"] : colours["ink"],
        });
        return ground;
    }

    private Ground DressField(SketchObject thing)
    {
        thing.Look = new SketchLook { Sprite = Looks + "Field", IsStretched = true, Size = 76, Text = "" };
        foreach (var below in thing.All.Skip(1))
            below.Look = below.Look with { Text = below.Children.Count == 0 ? "" : null, Size = LetterSize, Colour = colours["ink"] };
        return Ground.Card;
    }

    private Ground DressSlider(SketchObject thing)
    {
        thing.Look = new SketchLook { Sprite = Looks + "Bar", IsStretched = true, Size = 30, Colour = colours["silver"] };
        foreach (var below in thing.All.Skip(1).Where(static below => below.Children.Count == 0))
            below.Look = new SketchLook { Sprite = Looks + "Round", Size = 76, Colour = colours["yellow"] };
        return Ground.Button;
    }

    private SketchLook Picture(SketchObject thing, PlaceRule rule)
    {
        var look = new SketchLook { Place = rule.Place, Size = rule.Size ?? PictureSize };
        if (rule.Shape == "bar")
            return look with { Sprite = Looks + "Bar", IsStretched = true, Colour = colours[rule.Colour!] };
        if (rule is { Sign: null, Shape: "none" } && !IsImage(thing))
            return look with { Size = 0 };
        if (rule is { Sign: { } sign, Shape: "none" })
            return look with { Sprite = $"{Looks}Signs/{sign}", Colour = rule.Colour == null ? colours.For(thing.Name) : colours[rule.Colour] };
        if (pictures.Find(thing.Name) is { } picture)
            return look with { Sprite = picture };
        return IsImage(thing)
            ? look with { Sprite = Looks + "Tile", IsStretched = true, Colour = Color.Lerp(colours.For(thing.Name), colours["white"], 0.6f) }
            : look with { Size = 0 };
    }

    /// <summary>What a text says: what the language tables have for it, else the words of its own name or of the objects around it.</summary>
    private SketchLook Saying(SketchObject thing, SketchLook look)
    {
        var place = thing;
        while (OwnWords(place).Length == 0 && place.Parent != null)
            place = place.Parent;
        var own = OwnWords(place);
        var around = Names.Words(_folder).ToHashSet(StringComparer.Ordinal);
        for (var outer = place; outer != null; outer = outer.Parent)
            around.UnionWith(Names.Words(outer.Name));
        return texts.Find(own, around) is var (key, text)
            ? look with { Text = text, TextKey = key }
            : look with { Text = Names.Sentence(own.Length > 0 ? own : Names.Words(thing.Name)) };
    }

    private static string[] OwnWords(SketchObject thing) =>
        [.. Names.Words(thing.Name).Where(static word => !Technical.Contains(word) && !char.IsDigit(word[0]))];

    private enum Ground
    {
        Nothing,
        Sky,
        Card,
        Button,
    }
}
