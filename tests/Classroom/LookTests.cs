/*
 * Walks through the classroom edition from its start to the logout prompt and the language button,
 * taking a numbered screenshot at each stop. The order of the steps matters, because a control can
 * be opened only on a page that the earlier steps have reached. The test asserts nothing directly;
 * it relies on its helpers to reach the pages.
 */
using Client.Localisation;
using Tech.Localisation;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Classroom;

public sealed class LookTests : ClassroomTest
{
    [Theory]
    [InlineData(Language.English)]
    public void Every_page_opens(Language language)
    {
        // Two letters of the language prefix the pictures, so English gives En00 to En15.
        var n = language.ToString()[..2];
        LocalisationManager.SetLastUserLanguage(language);
        StartAndEnter(Product.WrenfoldTeacherPlatform);
        Wait(0.8f);
        Shot(n + "00");
        UntilWelcomed();
        Shot(n + "01");
        Open("LevelIcon");
        Shot(n + "02");
        Open("LevelIcon");
        Shot(n + "03");
        Open("PreviewButton");
        Shot(n + "04");
        Open("ExpandButton");
        Shot(n + "05");
        Open("ReadMoreButton");
        Shot(n + "06");
        Open("ButtonHolder/CloseButton");
        Open("StartButton");
        Shot(n + "07");
        Open("Button1");
        UntilActivityIsOn();
        Shot(n + "08");
        Open("InfoButton");
        Shot(n + "09");
        Open("CloseButton");
        Open("LessonContainer/END");
        Shot(n + "10");
        Open("ReturnButton");
        Open("TabButtons/MyClasses");
        Shot(n + "11");
        Open("TabButtons/Library");
        Shot(n + "12");
        Open("ProfileButton");
        Shot(n + "13");
        Open("LogoutButton");
        Shot(n + "14");
        Open("Cancel");
        Open("CultureDisplayButton");
        Shot(n + "15");
    }
}
