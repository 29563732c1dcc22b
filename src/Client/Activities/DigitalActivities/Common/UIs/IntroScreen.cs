using Client.Entities.ActivityLauncher;
using EngineWidgets;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.DigitalActivities.Common.UIs;

/// <summary>A screen that shows how a game is played before it begins. It closes when its button is pressed.</summary>
public abstract class IntroScreen(Scope scope, object prefabKey) : CanvasPiece(scope, prefabKey)
{
    private UiText _titleText = null!;

    public string Title
    {
        get => _titleText.Text;
        set => _titleText.Text = value;
    }

    /// <summary>Opens the screen, and keeps the common UI hidden until it is closed.</summary>
    /// <param name="title">The title, or null to keep the template's.</param>
    public IntroScreen Open(ActivitySequence sequence, string? title = null)
    {
        Instantiate();
        if (title != null)
            Title = title;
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
