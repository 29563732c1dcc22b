using System.Collections.Generic;
using System.Linq;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.UIs;
using EngineWidgets;
using GameEngine;
using Tech.Engine;
using SplashScreenLayout = Client.Layouts.Activities.DigitalActivities.SoundSort.UIs.SplashScreen.SplashScreenLayout;
using Templates = Client.Assets.Activities.DigitalActivities.SoundSort.UIs;

namespace Client.Activities.DigitalActivities.SoundSort;

/// <summary>The introduction of the game: a letter, and pictures of which one belongs to it.</summary>
public sealed class SplashScreen(Scope scope) : IntroScreen(scope, Templates.SplashScreen)
{
    private SplashScreenLayout _layout = null!;

    /// <param name="pictures">The first is the one that belongs to the letter.</param>
    public void SetOverviewContent(string letter, IEnumerable<Sprite?> pictures)
    {
        _layout.BlockLetter.Text = LearningDataUtility.FormatLetter(letter);
        _layout.BlockLetter.Color = DigitalActivitiesUtil.RandomInk();
        foreach (var (image, picture) in new[] { _layout.BlockImage3, _layout.BlockImage2, _layout.BlockImage1 }.Zip(pictures))
            image.Sprite = picture;
    }

    protected override (UiText Title, TeacherDashboardButton Button) Bind()
    {
        _layout = new SplashScreenLayout(SceneObject);
        return (_layout.TitleText, _layout.Button);
    }
}
