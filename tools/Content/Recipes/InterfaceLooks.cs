/*
 * Walks a template's tree from the root down and gives its objects a look, judging by component
 * kinds, the rule for the name and the background behind them. Style settles the root first, then
 * StyleChildren and StyleObject recurse; the styling methods return the Ground that their children
 * are drawn on, which decides text colours and stops nested cards. InterfacePlaces reads these
 * looks to measure and place the objects, so styling must come before layout.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Styles the objects of a UI template: buttons with icons, texts from the language tables, and cards as backgrounds.</summary>
internal sealed class InterfaceLooks(PlaceRules rules, Colours colours, WordPictures pictures, InterfaceTexts texts)
{
    /// <summary>
    /// InterfacePlaces compares a sprite with the literal "Looks/Bar", so a change here must be
    /// made there too.
    /// </summary>
    private const string Looks = "Looks/";
    private const float LetterSize = 30;
    private const float PictureSize = 120;
    private const float ButtonSize = 84;
    /// <summary>
    /// Lies above the 100 from which InterfacePlaces makes a button square and scales it like a
    /// picture; ButtonSize, at 84, lies below.
    /// </summary>
    private const float PictureButtonSize = 150;
    private const float PictureOnButtonSize = 104;
    private const float FieldSize = 76;
    private const float SliderSize = 30;
    private const float SliderHandleSize = 76;

    /// <summary>The size of a sign on a button, as a share of the button's.</summary>
    private const float SignShare = 0.5f;

    /// <summary>Words that describe the kind of an object, not its subject.</summary>
    private static readonly HashSet<string> Technical =
    [
        "button", "btn", "text", "label", "title", "header", "typeset", "ui", "hud", "new", "prefab", "generic", "popup", "screen", "panel",
        "container", "layout", "holder", "content", "modal", "display", "footer", "page", "group", "root", "parent", "info", "element", "tp", "area",
    ];

    private static readonly string[] Texts = ["text", "plainText", "TeacherDashboardText"];
    /// <summary>
    /// A kind listed here wins over Texts, and InterfacePlaces also relies on it through IsButton
    /// to arrange rows and padding.
    /// </summary>
    private static readonly string[] Buttons = ["button", "toggle", "TeacherDashboardButton", "TeacherDashboardToggle", "TabControl"];
    private static readonly string[] Images = ["image", "rawImage"];

    /// <summary>
    /// Set by Style and read by WithText, so calls of Style on one instance must not overlap.
    /// </summary>
    private string _folder = "";

    public static bool IsButton(SketchObject thing) => thing.Is(Buttons);

    /// <summary>Sets <see cref="SketchObject.Look"/> of all objects of a template.</summary>
    /// <param name="root">The root of the template.</param>
    /// <param name="folder">The folder of the template, whose words help to find the texts.</param>
    /// <returns>The kind of background of a template that fills the screen; null if it is as large as its content.</returns>
    public string? Style(SketchObject root, string folder)
    {
        _folder = folder;
        var background = rules.BackgroundOf(root.Name);
        root.Look = background switch
        {
            "sky" => new SketchLook { Sprite = Looks + "Sky" },
            "paper" => new SketchLook { Sprite = Looks + "Paper" },
            _ => new SketchLook(),
        };
        var ground = root.Look.Sprite != null ? Ground.Sky : Ground.Nothing;
        if (background == null)
        {
            // The root has no parent in which to take a corner or an edge, so the place from its
            // rule is overridden.
            ground = StyleObject(root, rules.Of(root.Name) with { Place = SketchPlace.Next }, ground);
        }
        else if (background == "popup" && root.Children.Count(static child => child.Children.Count > 0) != 1)
        {
            // Without exactly one child that has children itself, no single panel can serve as the
            // popup's card. The root becomes the card, and the null returned makes it as large as
            // its content.
            ground = StyleAsCard(root, SketchPlace.Next);
            background = null;
        }

        StyleChildren(root, ground);
        return background;
    }

    private static bool IsImage(SketchObject thing) => thing.Is(Images);

    private static bool IsText(SketchObject thing) => thing.Is(Texts) && !IsButton(thing);

    private void StyleChildren(SketchObject thing, Ground ground)
    {
        // Styling some parents also styles their children.
        foreach (var child in thing.Children.Where(static child => child.Look == new SketchLook()).ToArray())
        {
            var inner = StyleObject(child, rules.Of(child.Name), ground);
            // Pages share one area instead of standing side by side in the grid; buttons keep
            // their place so that they stay beside the pages.
            if (thing.Look.HasPages && child.Look.Place == SketchPlace.Next && !IsButton(child))
                child.Look = child.Look with { Place = SketchPlace.Over };
            StyleChildren(child, inner);
        }
    }

    /// <summary>Styles an object, and returns the background on which its children are drawn.</summary>
    private Ground StyleObject(SketchObject thing, PlaceRule rule, Ground ground)
    {
        // The order matters: a button may also have a text kind, and fields and sliders must be
        // caught before the general case for objects with children.
        if (IsButton(thing))
            return StyleButton(thing, rule);
        if (IsText(thing))
            return StyleText(thing, rule, ground);
        if (thing.Is("inputField", "dropdown"))
            return StyleField(thing);
        if (thing.Is("slider"))
            return StyleSlider(thing);
        if (thing.Children.Count > 0)
            return StyleContainer(thing, rule, ground);
        // A leaf at the back stays without a sprite, unless its rule says card and it is a direct
        // child of the root; then it shows the sky.
        thing.Look = rule.Place == SketchPlace.Back
            ? new SketchLook { Place = SketchPlace.Back, Sprite = rule.Shape == "card" && thing.Parent is { Parent: null } ? Looks + "Sky" : null }
            : Picture(thing, rule);
        return ground;
    }

    private static Ground StyleContainer(SketchObject thing, PlaceRule rule, Ground ground)
    {
        // Layout leaves children at the back out of the parent's measured size, so a container
        // there could get too little room for its content.
        var place = rule.Place == SketchPlace.Back ? SketchPlace.Next : rule.Place;
        // Cards are not nested, because that would only look like a double frame.
        if (ground != Ground.Card && (rule.Shape == "card" || IsImage(thing)))
            return StyleAsCard(thing, place);
        thing.Look = new SketchLook { Place = place, HasPages = rule.Shape == "pages" };
        return ground;
    }

    private static Ground StyleAsCard(SketchObject thing, SketchPlace place)
    {
        thing.Look = new SketchLook { Place = place, Sprite = Looks + "Card", IsStretched = true };
        return Ground.Card;
    }

    private Ground StyleButton(SketchObject thing, PlaceRule rule)
    {
        // Such a button draws nothing itself, so texts inside it get ink instead of the white used
        // on buttons.
        if (rule.Shape == "none")
        {
            thing.Look = new SketchLook { Place = rule.Place };
            return Ground.Nothing;
        }

        // A button without a subject in its name is the one to continue.
        if (OwnWords(thing).Length == 0)
            rule = rules.Of("OK");
        // A colour found by In comes first, then the rule's colour, and last the one that For
        // derives from the name.
        var colour = colours.In(thing.Name) ?? (rule.Colour == null ? colours.For(thing.Name) : colours[rule.Colour]);
        var hasContent = thing.Children.Count > 0 || thing.Is(Texts);
        var picture = hasContent || rule.Sign != null ? null : pictures.Find(thing.Name);
        // Only a button without content can be round, as it is not stretched to fit anything; it
        // gets no label either.
        var isRound = !hasContent && (rule.Shape == "round" || colours.In(thing.Name) != null);
        thing.Look = new SketchLook
        {
            Place = rule.Place,
            Sprite = Looks + (isRound ? "Round" : "Button"),
            IsStretched = !isRound,
            Colour = picture == null ? colour : colours["white"],
            Size = rule.Size ?? (picture == null ? ButtonSize : PictureButtonSize),
        };
        if (thing.Is(Texts))
            thing.Look = WithText(thing, thing.Look);
        if (!hasContent)
            AddButtonContent(thing, rule, picture, hasLabel: picture == null && !isRound);
        return Ground.Button;
    }

    /// <summary>Adds a picture or a sign and a label to a button that has no content of its own.</summary>
    private void AddButtonContent(SketchObject button, PlaceRule rule, string? picture, bool hasLabel)
    {
        // A picture is looked up only when the rule has no sign. A sign takes half the button's
        // size: 42 on a button of 84.
        if (picture != null)
            button.Add("Picture", "image").Look = new SketchLook { Sprite = picture, Size = PictureOnButtonSize };
        else if (rule.Sign != null)
            button.Add("Sign", "image").Look = new SketchLook { Sprite = $"{Looks}Signs/{rule.Sign}", Size = button.Look.Size * SignShare };
        if (!hasLabel)
            return;
        var look = new SketchLook { Text = "OK", Size = LetterSize, Colour = colours["white"] };
        // With no words of its own the button keeps "OK"; WithText would climb to the parents and
        // label it with their words.
        button.Add("Label", "TeacherDashboardText").Look = OwnWords(button).Length == 0 ? look : WithText(button, look);
    }

    private Ground StyleText(SketchObject thing, PlaceRule rule, Ground ground)
    {
        // Of the places at edges and corners only Top is kept. A size from the rule counts only
        // for the shape "text" outside buttons.
        thing.Look = WithText(thing, new SketchLook
        {
            Place = rule.Place is SketchPlace.Top ? SketchPlace.Top : SketchPlace.Next,
            Size = rule.Shape == "text" && ground != Ground.Button ? rule.Size ?? LetterSize : LetterSize,
            Colour = ground == Ground.Button ? colours["white"] : colours["ink"],
        });
        return ground;
    }

    private Ground StyleField(SketchObject thing)
    {
        thing.Look = new SketchLook { Sprite = Looks + "Field", IsStretched = true, Size = FieldSize, Text = "" };
        // Objects at any depth are styled here, so StyleChildren finds them changed and passes
        // over them. Leaves get an empty text, and the others none.
        foreach (var below in thing.All.Skip(1))
            below.Look = below.Look with { Text = below.Children.Count == 0 ? "" : null, Size = LetterSize, Colour = colours["ink"] };
        return Ground.Card;
    }

    private Ground StyleSlider(SketchObject thing)
    {
        thing.Look = new SketchLook { Sprite = Looks + "Bar", IsStretched = true, Size = SliderSize, Colour = colours["silver"] };
        // Leaves become round handles; objects between them and the slider are left for
        // StyleChildren.
        foreach (var below in thing.All.Skip(1).Where(static below => below.Children.Count == 0))
            below.Look = new SketchLook { Sprite = Looks + "Round", Size = SliderHandleSize, Colour = colours["yellow"] };
        return Ground.Button;
    }

    private SketchLook Picture(SketchObject thing, PlaceRule rule)
    {
        // The cases run from the most specific rule to the fallback. A result of size 0 has no
        // sprite, yet InterfacePlaces still reserves its EmptySize for a leaf.
        var look = new SketchLook { Place = rule.Place, Size = rule.Size ?? PictureSize };
        // A rule with the shape "bar" must name a colour.
        if (rule.Shape == "bar")
            return look with { Sprite = Looks + "Bar", IsStretched = true, Colour = colours[rule.Colour!] };
        if (rule is { Sign: null, Shape: "none" } && !IsImage(thing))
            return look with { Size = 0 };
        if (rule is { Sign: { } sign, Shape: "none" })
            return look with { Sprite = $"{Looks}Signs/{sign}", Colour = rule.Colour == null ? colours.For(thing.Name) : colours[rule.Colour] };
        if (pictures.Find(thing.Name) is { } picture)
            return look with { Sprite = picture };
        // An image without a picture becomes a tile whose colour is moved 60% towards white.
        return IsImage(thing)
            ? look with { Sprite = Looks + "Tile", IsStretched = true, Colour = Color.Lerp(colours.For(thing.Name), colours["white"], 0.6f) }
            : look with { Size = 0 };
    }

    /// <summary>Adds a text from the language tables. If none fits, it consists of the words in the name of the object or of its parents.</summary>
    private SketchLook WithText(SketchObject thing, SketchLook look)
    {
        // Climbs to the nearest object with words of its own. A text with only the words "title"
        // and "text", inside a parent with "shop" and "popup", is looked up by "shop".
        var place = thing;
        while (OwnWords(place).Length == 0 && place.Parent != null)
            place = place.Parent;
        var own = OwnWords(place);
        // The context for the search holds the words of the folder and of the names from that
        // object up to the root, technical ones included.
        var around = Names.Words(_folder).ToHashSet(StringComparer.Ordinal);
        for (var outer = place; outer != null; outer = outer.Parent)
            around.UnionWith(Names.Words(outer.Name));
        // The pattern fails when Find returns null; the text is then made from the name and has no
        // key.
        return texts.Find(own, around) is var (key, text)
            ? look with { Text = text, TextKey = key }
            : look with { Text = Names.Sentence(own.Length > 0 ? own : Names.Words(thing.Name)) };
    }

    /// <summary>
    /// Words that start with a digit don't count, so a name with only "button" and "2" has no words
    /// of its own.
    /// </summary>
    private static string[] OwnWords(SketchObject thing) =>
        [.. Names.Words(thing.Name).Where(static word => !Technical.Contains(word) && !char.IsDigit(word[0]))];

    /// <summary>The background on which an object is drawn.</summary>
    private enum Ground
    {
        Nothing,
        /// <summary>
        /// Treated like Nothing in the choices made here; only Card and Button change how children
        /// are styled.
        /// </summary>
        Sky,
        Card,
        Button,
    }
}
