using System.Collections.Generic;
using System.Linq;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Learning;
using EngineWidgets;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using SplashScreenLayout = Client.Layouts.Activities.DigitalActivities.SoundSort.UIs.SplashScreen.SplashScreenLayout;
using Templates = Client.Assets.Activities.DigitalActivities.SoundSort.UIs;

namespace Client.Activities.DigitalActivities.SoundSort;

/// <summary>The intro screen of the sound sort game: a letter, and up to three pictures of which one belongs to it.</summary>
public sealed class SplashScreen(Scope scope) : IntroScreen(scope, Templates.SplashScreen)
{
    private SplashScreenLayout _layout = null!;

    /// <summary>Shows a letter, a picture of one of its words, and a picture of a word for each of up to two other letters.</summary>
    public void SetOverviewContent(Dictionary<CurriculumPhonic, List<CurriculumWord>> words, string activityTitle, IAssetContainer assets)
    {
        Title = activityTitle;
        var phonics = words.Keys.ToList();
        var shown = Rand.PopRandom(phonics);
        _layout.BlockLetter.Text = LearningDataUtility.FormatLetter(shown.Grapheme!.Symbol!);
        _layout.BlockLetter.Color = Rand.RandomItem(DigitalActivitiesUtil.MakeColourPallete());
        ShowWord(_layout.BlockImage3, shown);
        foreach (var other in new[] { _layout.BlockImage2, _layout.BlockImage1 })
        {
            // Without another letter, the card is hidden, because the template's example may begin with the letter that is shown.
            other.Transform.Parent!.SceneObject.Active = phonics.Count > 0;
            if (phonics.Count > 0)
                ShowWord(other, Rand.PopRandom(phonics));
        }

        void ShowWord(UiImage image, CurriculumPhonic phonic) =>
            image.Sprite = assets.Get<WordAssets>(Rand.RandomItem(words[phonic]))!.Picture();
    }

    protected override (UiText Title, TeacherDashboardButton Button) Bind()
    {
        _layout = new SplashScreenLayout(SceneObject);
        return (_layout.TitleText, _layout.Button);
    }
}
