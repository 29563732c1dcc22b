using Client.Entities.ActivityLauncher;
using EngineWidgets;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.DigitalActivities.Common.UIs;

/// <summary>Shows how a game is played before it begins. It ends when its button is pressed.</summary>
public abstract class IntroScreen(Scope scope, object prefabKey) : CanvasPiece(scope, prefabKey)
{
    /// <summary>Comes up, and keeps the common interface away until it ends.</summary>
    /// <param name="title">Null keeps that of the template.</param>
    public IntroScreen Open(ActivitySequence sequence, string? title = null)
    {
        Instantiate();
        var (titleText, button) = Bind();
        titleText.Text = title ?? titleText.Text;
        button.OnClick += Delete;
        sequence.CommonUIBlockers.Add(this);
        return this;
    }

    protected abstract (UiText Title, TeacherDashboardButton Button) Bind();
}
