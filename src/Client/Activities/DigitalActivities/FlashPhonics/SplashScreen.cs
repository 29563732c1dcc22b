using System.Collections.Generic;
using System.Linq;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.UIs;
using EngineWidgets;
using GameEngine;
using Tech.Engine;
using Tech.General;
using SplashScreenLayout = Client.Layouts.Activities.DigitalActivities.PhonicsGrid.UIs.SplashScreen.SplashScreenLayout;
using Templates = Client.Assets.Activities.DigitalActivities.PhonicsGrid.UIs;

namespace Client.Activities.DigitalActivities.FlashPhonics;

/// <summary>The introduction of the game, with up to three of its letters.</summary>
public sealed class SplashScreen(Scope scope, List<string> letters) : IntroScreen(scope, Templates.SplashScreen)
{
    protected override (UiText Title, TeacherDashboardButton Button) Bind()
    {
        var layout = new SplashScreenLayout(SceneObject);
        var colours = DigitalActivitiesUtil.MakeColourPallete();
        foreach (var (place, box) in new[] { layout.LetterText1, layout.LetterText2, layout.LetterText3 }.Index())
        {
            box.Color = DigitalActivitiesUtil.Ink(Rand.PopRandom(colours));
            if (letters.Count > 0)
                box.Text = LearningDataUtility.FormatLetter(letters[place % letters.Count]);
        }

        return (layout.TitleText, layout.Button);
    }
}
