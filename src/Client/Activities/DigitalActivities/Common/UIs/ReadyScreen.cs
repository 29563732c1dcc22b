using Client.Layouts.Activities.DigitalActivities.Common.Physicals.ReadyScreen;
using EngineWidgets;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.DigitalActivities.Common.UIs;

/// <summary>An intro screen that shows its template, in which only the title can be changed.</summary>
public sealed class ReadyScreen(Scope scope, object prefabKey) : IntroScreen(scope, prefabKey)
{
    protected override (UiText Title, TeacherDashboardButton Button) Bind()
    {
        var layout = new ReadyScreenLayout(SceneObject);
        return (layout.TitleTeacherDashboardText, layout.Button);
    }
}
