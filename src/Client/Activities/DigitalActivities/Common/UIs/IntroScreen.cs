using Client.Entities.ActivityLauncher;
using EngineWidgets;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.DigitalActivities.Common.UIs;

/// <summary>Shows how a game is played before it begins. It ends when its button is pressed.</summary>
public abstract class IntroScreen(Scope scope, object prefabKey) : CanvasPiece(scope, prefabKey)
{
    private UiText _titleText = null!;

    public string Title
    {
        get => _titleText.Text;
        set => _titleText.Text = value;
    }

    /// <summary>Comes up, and keeps the common interface away until it ends.</summary>
    /// <param name="title">Null keeps that of the template.</param>
    public IntroScreen Open(ActivitySequence sequence, string? title = null)
    {
        Instantiate();
        Title = title ?? Title;
        sequence.CommonUIBlockers.Add(this);
        return this;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        (_titleText, var button) = Bind();
        button.OnClick += Delete;
    }

    protected abstract (UiText Title, TeacherDashboardButton Button) Bind();
}
