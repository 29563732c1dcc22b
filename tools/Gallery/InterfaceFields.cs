/*
 * Fills a grid of two columns and seven rows with input fields, all built by one method from a
 * plate, a label and a hint. The first five rows hold the names, the sixth a hint and a password,
 * and the last a long text. Only that last field is activated, and the queued keys then select its
 * final word.
 */
using GameEngine;

namespace Gallery;

/// <summary>Input fields with names in all languages, a hint, a password and a selection.</summary>
public sealed class InterfaceFields : GalleryScene
{
    private static readonly string[] Names =
        ["Emily Green", "Oliver O'Neill", "小明和小红", "さくら", "지우와 서연", "Соня и Миша", "Íñigo Muñoz", "Їжачок Євген", "Nguyễn Thị Ánh", "น้องส้มโอ ที่นี่"];

    private InterfaceStage _stage = null!;
    private Sprite _plate = null!;

    public override void Build()
    {
        _stage = new InterfaceStage();
        _plate = InterfaceStage.Plate("#FFFFFF", 20);
        for (var i = 0; i < Names.Length; i++)
            Field(i % 2, i / 2, "").Text = Names[i];

        Field(0, 5, "What is your name?");
        var secret = Field(1, 5, "");
        secret.ContentKind = UiContentKind.Password;
        secret.Text = "butterfly";
        var longField = Field(0, 6, "");
        longField.Text = "This sentence is longer than its field, so it moves with the caret";
        // The field must be active before the keys arrive, as they carry no target of their own.
        longField.Activate();
        // Selects the last word with the keyboard.
        InputFeed.Key(Key.End);
        // End puts the caret behind the text, and five steps to the left with Shift held then
        // select "caret".
        for (var i = 0; i < "caret".Length; i++)
            InputFeed.Key(Key.Left, held: Key.LeftShift);
    }

    private UiInputField Field(int column, int row, string placeholder)
    {
        // Columns are centred at x = -240 and 240. Rows go down from y = 290 to -280 for row 6.
        var plate = _stage.AddImage("field", (column - 0.5f) * 480, 290 - row * 95, 430, 70, _plate);
        plate.Kind = UiImageKind.Sliced;
        var label = Label(plate.Transform, InterfaceStage.Ink);
        var hint = Label(plate.Transform, Color.FromHex("#9AA8BE"));
        hint.Text = placeholder;
        var field = plate.SceneObject.Add<UiInputField>();
        field.Placeholder = hint;
        field.Label = label;
        return field;
    }

    private UiText Label(Transform parent, Color color)
    {
        var label = _stage.AddText("", 0, 3, 390, 50, 30, parent);
        // The names mix Latin, Cyrillic, Chinese, Japanese, Korean and Thai letters, yet every
        // field asks for this one font.
        label.Font = ContentPack.Load<Font>("FontData/Nunito/Nunito SDF");
        label.Color = color;
        label.Alignment = UiAlignment.MiddleLeft;
        return label;
    }
}
