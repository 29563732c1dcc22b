/*
 * Puts the markup and the styling of texts on one page, to be judged by eye. The upper half has
 * two cards with tags and a bulleted list; below them are an outline, a shadow, automatic sizes
 * and a ladder of font sizes. The last text is a WorldText, which is placed in the scene and not
 * on the page.
 */
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>All features of text tags, text materials and automatic sizes, and a text in the world.</summary>
public sealed class TextTags : TextPage
{
    protected override void Fill()
    {
        AddCard(new Rect(28, 24, 540, 330));
        // Some of this is irregular on purpose: "<3" is no tag and must appear as text, the bold,
        // colour and underline tags are closed out of order, and a colour opened by its bare
        // number is closed by the usual tag.
        Text(
            new Rect(48, 40, 500, 300),
            "<size=140%><b>Tags</b></size>\n"
            + "<b>bold</b>, <u>underlined</u>, <color=red>red</color>, <color=green>green</color>, <#1E88E5>blue</color>, <color=#F58A1F80>faint</color>\n"
            + "<size=60%>small</size> and <size=150%>large</size>, H<voffset=-0.2em><size=60%>2</size></voffset>O, I <3 you\n"
            + "<b><color=red>closed <u>in</b> any</color> order</u>\n"
            + "Read <color=#1E88E5><link=\"story\"><u>the story</u></link></color> or <color=#1E88E5><link=\"song\"><u>the song</u></link></color>.",
            "Fredoka", 24);

        AddCard(new Rect(584, 24, 540, 330));
        Text(
            new Rect(604, 40, 500, 300),
            "<b>What you need</b>\n"
            + Bullet("A red pencil and a sheet of paper for each child")
            + Bullet("The picture cards")
            + Bullet("A friend who likes to count, sing and dance with you all day long"),
            "RobotoMedium", 22);

        var outlined = Text(new Rect(28, 372, 540, 90), "Outline", "Fredoka", 72);
        outlined.Color = Color.White;
        outlined.OutlineColor = Color.FromHex("#1E88E5");
        outlined.OutlineWidth = 0.12f;
        var shaded = Text(new Rect(330, 372, 300, 90), "Shadow", "Fredoka", 60);
        shaded.Color = Color.FromHex("#FFC94D");
        shaded.FontMaterial.SetColor("_ShadowColor", Color.FromHex("#3A4A6B80"));
        shaded.FontMaterial.SetVector("_ShadowOffset", new Vector4(0.02f, -0.07f, 0.04f, 0));

        AutoSized(new Rect(28, 490, 150, 60));
        AutoSized(new Rect(196, 490, 372, 150));
        // The distance grows with the size, so the lines don't collide: sizes 10, 14 and 18 are 0,
        // 19 and 48 below the start, and the last one, 34, is 264 below.
        for (var i = 0; i < 7; i++)
            Text(new Rect(640, 372 + i * (14 + i * 5), 500, 60), $"{10 + i * 4} Quick foxes jump", "RobotoRegular", 10 + i * 4);

        var world = new SceneObject("World text").Add<WorldText>();
        world.Transform.Position = new Vector3(-20, -5046, 50);
        world.Transform.LocalEuler = new Vector3(0, 0, 4);
        world.UiRect.Size = new Vector2(70, 10);
        world.Font = ContentPack.Load<Font>("FontData/Fredoka/Fredoka SDF");
        world.FontSize = 60;
        world.Color = InterfaceStage.Ink;
        world.Text = "A text <color=red>in the</color> world";
    }

    /// <summary>
    /// Called with a small and a large area for the same text, to show the size adapting. The
    /// margin of 6 on each side leaves 138 by 48 of the small area's 150 by 60.
    /// </summary>
    private void AutoSized(Rect area)
    {
        AddCard(area);
        var text = Text(area, "The longest word fits", "Fredoka");
        text.AutoSize = true;
        text.MinSize = 8;
        text.Alignment = UiAlignment.MiddleCentre;
        text.Margin = new Vector4(6);
    }

    /// <summary>
    /// The indent applies to wrapped lines too, so a long item stays clear of its bullet. The line
    /// break at the end lets the items simply be joined.
    /// </summary>
    private static string Bullet(string text) =>
        $"<sprite index=1><voffset=-0.3em><indent=4em>{text}</indent></voffset>\n";
}
