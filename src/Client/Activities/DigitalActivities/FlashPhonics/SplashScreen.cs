/*
 * Shows the title, a button and up to three letters before the game, where Bind creates the layout
 * that the letter properties read and write.
 */
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.UIs;
using EngineWidgets;
using GameEngine;
using Tech.Engine;
using Tech.General;
using SplashScreenLayout = Client.Layouts.Activities.DigitalActivities.PhonicsGrid.UIs.SplashScreen.SplashScreenLayout;
using Templates = Client.Assets.Activities.DigitalActivities.PhonicsGrid.UIs;

namespace Client.Activities.DigitalActivities.FlashPhonics;

/// <summary>The intro screen of the flash phonics game, with three of its letters.</summary>
public sealed class SplashScreen(Scope scope) : IntroScreen(scope, Templates.SplashScreen)
{
    /// <summary>
    /// Null until Bind has run; using a letter property before that throws.
    /// </summary>
    private SplashScreenLayout _layout = null!;

    public string Letter1
    {
        get => _layout.LetterText1.Text;
        set => _layout.LetterText1.Text = value;
    }

    public string Letter2
    {
        get => _layout.LetterText2.Text;
        set => _layout.LetterText2.Text = value;
    }

    public string Letter3
    {
        get => _layout.LetterText3.Text;
        set => _layout.LetterText3.Text = value;
    }

    protected override (UiText Title, TeacherDashboardButton Button) Bind()
    {
        _layout = new SplashScreenLayout(SceneObject);
        // PopRandom takes each colour out of the list, so no entry is used for two letters. The
        // palette must hold at least three entries.
        var colours = DigitalActivitiesUtil.MakeColourPallete();
        _layout.LetterText1.Color = Rand.PopRandom(colours);
        _layout.LetterText2.Color = Rand.PopRandom(colours);
        _layout.LetterText3.Color = Rand.PopRandom(colours);
        return (_layout.TitleText, _layout.Button);
    }
}
