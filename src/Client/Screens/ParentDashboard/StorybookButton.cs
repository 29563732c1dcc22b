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

/// <summary>The cover of a book in the library, which opens the book in place of the dashboard.</summary>
public sealed class StorybookButton(Scope scope, ParentDashboardScreen dashboard) : Physical(scope)
{
    private StorybookButtonLayout _layout = null!;
    private Storybook2Book? _book;

    public override object PrefabKey => Assets.Screens.ParentDashboard.StorybookButton;

    /// <summary>Null for a level book.</summary>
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
        var kinds = ActivityConfigurations.GetInstance();
        var sequence = _book != null
            ? new ActivitySequence(kinds.Get(EngineActivityType.Storybook2), new Storybook2ActivityData(_book.StorybookSubLevel, false))
            : new ActivitySequence(kinds.Get(EngineActivityType.Storybook), new TopicStorybookActivityData(Topic!.Value));
        sequence.StartWhenReady();
        LoadingIcon.Show(sequence.Loading);
        GameCanvas.GraphicRayCaster.Enabled = false;
        yield return sequence.Loading;
        GameCanvas.GraphicRayCaster.Enabled = true;

        StandAside(true);
        sequence.SetReady();
        yield return sequence;
        StandAside(false);
    }

    /// <summary>The loading screen still lies below the dashboard, and would hide the book too.</summary>
    private void StandAside(bool forBook)
    {
        ScreenManager.GetScreen<LoadingScreen>()?.SetActive(!forBook);
        dashboard.SetActive(!forBook);
    }
}
