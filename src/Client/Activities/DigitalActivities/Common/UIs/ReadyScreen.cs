using Client.Layouts.Activities.DigitalActivities.Common.Physicals.ReadyScreen;
using EngineWidgets;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.DigitalActivities.Common.UIs;

/// <summary>The introduction of a game whose picture is all in its template.</summary>
public sealed class ReadyScreen(Scope scope, object prefabKey) : IntroScreen(scope, prefabKey)
{
    protected override (UiText Title, TeacherDashboardButton Button) Bind()
    {
        var layout = new ReadyScreenLayout(SceneObject);
        return (layout.TitleTeacherDashboardText, layout.Button);
    }
}
