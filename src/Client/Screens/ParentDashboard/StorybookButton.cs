using System.Collections;
using Client.Activities;
using Client.Activities.Storybook2;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Screens.ParentDashboard.StorybookButton;
using Client.Learning;
using Client.Screens.LoadingScreen;
using GameEngine;
using Tech.Engine;
using Velmont.Curriculum.Data;

namespace Client.ParentDashboard;

/// <summary>A button with the cover of a book in the dashboard's library, which opens the book.</summary>
public sealed class StorybookButton(Scope scope, ParentDashboardScreen dashboard) : Physical(scope)
{
    private StorybookButtonLayout _layout = null!;
    private Storybook2Book? _book;

    public override object PrefabKey => Assets.Screens.ParentDashboard.StorybookButton;

    /// <summary>The topic of the book, or null for a book that belongs to a level.</summary>
    public WrenfoldTopic? Topic { get; private set; }

    public void Initialise(WrenfoldTopic topic, Sprite image)
    {
        Topic = topic;
        UpdateSprite(image);
    }

    public void Initialise(Storybook2Book book)
    {
        _book = book;
        UpdateSprite(book.Thumbnail);
    }

    public void UpdateSprite(Sprite? image) => _layout.StorybookTitleImage.Sprite = image;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new StorybookButtonLayout(SceneObject);
        _layout.StorybookButton.Clicked += () =>
        {
            if (ActivityManager.Instance!.Current == null)
                Scope.NewCoroutine(Read);
        };
    }

    private IEnumerator Read()
    {
        var configurations = ActivityConfigurations.GetInstance();
        var sequence = _book != null
            ? new ActivitySequence(configurations.Get(EngineActivityType.Storybook2), new Storybook2ActivityData(_book.StorybookSubLevel, false))
            : new ActivitySequence(configurations.Get(EngineActivityType.Storybook), new TopicStorybookActivityData(Topic!.Value));
        sequence.StartWhenReady();
        LoadingIcon.Show(sequence.Loading);
        GameCanvas.GraphicRayCaster.Enabled = false;
        // Also runs if the dashboard is deleted while the book loads.
        sequence.Loading.Deleted += static _ => GameCanvas.GraphicRayCaster.Enabled = true;
        yield return sequence.Loading;

        SetDashboardActive(false);
        sequence.SetReady();
        yield return sequence;
        SetDashboardActive(true);
    }

    /// <summary>Shows or hides the dashboard and the loading screen behind it, both of which would cover the book.</summary>
    private void SetDashboardActive(bool active)
    {
        ScreenManager.GetScreen<LoadingScreen>()?.SetActive(active);
        dashboard.SetActive(active);
    }
}
