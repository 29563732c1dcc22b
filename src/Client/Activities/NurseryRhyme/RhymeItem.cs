/*
 * Shows one nursery rhyme as a toggle with a title and a picture, both filled in when RhymeName is
 * assigned. PostInstantiate binds the layout and the picture, so RhymeName, Color and Toggle work
 * only after it has run.
 */
using System.Linq;
using Client.Classroom.Curriculum;
using Client.Layouts.Activities.NurseryRhyme.UIs.RhymeItem;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;

namespace Client.Activities;

/// <summary>One entry of the list of nursery rhymes.</summary>
public sealed class RhymeItem(Scope scope) : Physical(scope)
{
    private RhymeItemLayout _layout = null!;
    private UiImage _picture = null!;

    public override object PrefabKey => Assets.Activities.NurseryRhyme_.UIs.RhymeItem;

    public override bool CanvasObject => true;

    public UiToggle Toggle => _layout.RhymeItemToggle;

    /// <summary>The name in the catalogue. The item shows the rhyme's title and picture.</summary>
    public string RhymeName
    {
        get;
        set
        {
            field = value;
            // The name must equal a NurseryRhymeId exactly. Without a match, or without a display
            // name, the label falls back to the raw name; without a match the picture gets a null
            // icon.
            var rhyme = CollectionManager.CurriculumObjects.OfType<CurriculumNurseryRhyme>().FirstOrDefault(rhyme => rhyme.NurseryRhymeId == value);
            _layout.TextTypesetLabel.Text = rhyme?.DisplayName?.Current() ?? value;
            _picture.ShowIcon(rhyme?.IconOverride, Scope);
        }
    } = "";

    public Color Color
    {
        get => _layout.TextTypesetLabel.Color;
        set => _layout.TextTypesetLabel.Color = value;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new RhymeItemLayout(SceneObject);
        _picture = SceneObject.Require("Picture").Get<UiImage>()!;
    }
}
