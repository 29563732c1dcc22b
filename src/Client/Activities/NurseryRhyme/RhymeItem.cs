using System.Linq;
using Client.Classroom.Curriculum;
using Client.Layouts.Activities.NurseryRhyme.UIs.RhymeItem;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;

namespace Client.Activities;

/// <summary>One rhyme in the list to choose from.</summary>
public sealed class RhymeItem(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.Activities.NurseryRhyme_.UIs.RhymeItem;

    public override bool CanvasObject => true;

    /// <summary>Makes a clone that shows a rhyme's title.</summary>
    public UiToggle Make(string rhymeName, Color color)
    {
        var rhyme = CollectionManager.CurriculumObjects.OfType<CurriculumNurseryRhyme>().FirstOrDefault(rhyme => rhyme.NurseryRhymeId == rhymeName);
        var layout = new RhymeItemLayout(CloneInstantiate().SceneObject);
        layout.TextTypesetLabel.Text = rhyme?.DisplayName?.Now() ?? rhymeName;
        layout.TextTypesetLabel.Color = color;
        return layout.RhymeItemToggle;
    }
}
