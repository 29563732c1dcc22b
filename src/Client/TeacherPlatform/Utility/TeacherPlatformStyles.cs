/*
 * Keeps the named looks for text as ready-made style objects, and finds them by name at run time.
 * A caller either reads a field directly or passes its name to GetStyle, which uses reflection;
 * the Style overload turns the enum value into that name first. Field names therefore act as data:
 * renaming a field breaks each Style value or string that spells the old name, and the compiler
 * does not notice. The fields are readonly, but the objects are not: setting a property or calling
 * LocaliseFontType on one changes it for all who hold it.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Linq.Expressions;
using System.Reflection;
using Tech.General;

namespace Client.TeacherPlatform.Utility;

/// <summary>The named text styles. All texts of a style share one style object.</summary>
public static class TeacherPlatformStyles
{
    /// <summary>
    /// The constructor with a single size uses it for both TargetFontSize and MinFontSize, so this
    /// style has 16 and 16 and leaves no room to shrink. Reflection treats each public static field
    /// of this class as a style, so a helper field of another type must be private, or
    /// GetStyleNames would list it and GetStyle would fail to cast it.
    /// </summary>
    public static readonly TeacherPlatformStyle GeneralHeading = new(FontColour.GrapePurple, 16, FontType.NotoSansCJKscMedium);
    public static readonly TeacherPlatformStyle AppBody = new(FontColour.GrapePurple, 16, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle CardBrief = new(FontColour.GrapePurple, 14, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle PageHeading1 = new(FontColour.GrapePurple, 36, FontType.RobotoMedium);
    public static readonly TeacherPlatformStyle DialogTitle = new(FontColour.NearBlack, 20, FontType.RobotoMedium);
    /// <summary>
    /// With two sizes the first is the target and the second the lower limit: this text starts at
    /// 16 and may shrink to 8. Both are ints, so the compiler does not notice if they change
    /// places.
    /// </summary>
    public static readonly TeacherPlatformStyle DialogBrief = new(FontColour.NearBlack, 16, 8, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle DialogMainMenuButtons = new(FontColour.White, 28, 20, FontType.MgOpenModataRegular);
    public static readonly TeacherPlatformStyle DialogMainMenuChildName = new(FontColour.White, 37, 20, FontType.MgOpenModataBold);
    public static readonly TeacherPlatformStyle DialogInGameMenuButtons = new(FontColour.Brown, 35, 20, FontType.MgOpenModataRegular);
    /// <summary>
    /// Matches GenericPopupButton in colour, font and target size, but may shrink from 30 to 22,
    /// where the other stays at 30.
    /// </summary>
    public static readonly TeacherPlatformStyle TPConfirmationPopupButtonText = new(FontColour.White, 30, 22, FontType.MgOpenModataRegular);
    /// <summary>
    /// Several styles, such as NotificationBody and LoginProblem, hold the same values as this one.
    /// They are separate objects, so a change to one does not reach the others; merging them would
    /// tie their looks together and remove names that GetStyle can find.
    /// </summary>
    public static readonly TeacherPlatformStyle ButtonFilled = new(FontColour.White, 16, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle GenericPopupText = new(FontColour.Brown, 35, FontType.MgOpenModataRegular);
    public static readonly TeacherPlatformStyle GenericPopupButton = new(FontColour.White, 30, FontType.MgOpenModataRegular);
    public static readonly TeacherPlatformStyle DIYLessonsUnitName = new(FontColour.GrapePurple, 12, FontType.NotoSansCJKscRegular);
    /// <summary>
    /// Differs from DIYLessonsUnitName only in colour. Keep the size and font of the two equal, so
    /// that selecting a unit does not change the space its name takes. The same holds for the
    /// DIYLessonsUnitContent pair.
    /// </summary>
    public static readonly TeacherPlatformStyle DIYLessonsUnitNameSelected = new(FontColour.Blue, 12, FontType.NotoSansCJKscRegular);
    public static readonly TeacherPlatformStyle DIYLessonsUnitContent = new(FontColour.GrapePurple, 22, FontType.NotoSansCJKscRegular);
    public static readonly TeacherPlatformStyle DIYLessonsUnitContentSelected = new(FontColour.Blue, 22, FontType.NotoSansCJKscRegular);
    public static readonly TeacherPlatformStyle DIYLessonsTotalTime = new(FontColour.White, 14, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle DIYLessonsInfoTextEnabled = new(FontColour.Blue, 18, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle DIYLessonsInfoTextDisabled = new(FontColour.LightGrey, 18, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle DIYLessonsActivityGroupTitle = new(FontColour.Blue, 18, FontType.RobotoRegular);
    /// <summary>
    /// The title may shrink from 12 to 8, which is below the fixed 10 of
    /// DIYLessonsActivityCardTime, so a long title can end up smaller than the time.
    /// </summary>
    public static readonly TeacherPlatformStyle DIYLessonsActivityCardTitle = new(FontColour.GrapePurple, 12, 8, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle DIYLessonsActivityCardTime = new(FontColour.GrapePurple, 10, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle DIYLessonsActivityCardUnitTitle = new(FontColour.GrapePurple, 14, 8, FontType.RobotoMedium);
    public static readonly TeacherPlatformStyle WorldDIYLessonsLessonNameLabel = new(FontColour.LightGrey, 32, 16, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle MyClassesTableTitle = new(FontColour.Grey, 12, FontType.RobotoMedium);
    public static readonly TeacherPlatformStyle MyClassesTableHeading = new(FontColour.LightGrey, 16, FontType.RobotoMedium);
    public static readonly TeacherPlatformStyle MyClassesTableHeadingSelected = new(FontColour.GrapePurple, 16, FontType.RobotoMedium);
    public static readonly TeacherPlatformStyle PlusIcon = new(FontColour.Blue, 72, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle NotificationBody = new(FontColour.White, 16, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle ActivityPreviewTitle = new(FontColour.NearBlack, 20, FontType.RobotoMedium);
    /// <summary>
    /// No constructor takes a line spacing, so it is set in an initialiser after the constructor
    /// has run. Styles without one keep 0. The constructors that copy a style leave spacing out as
    /// well, so a copy of this one would start at 0 and not at 6.
    /// </summary>
    public static readonly TeacherPlatformStyle ActivityPreviewBody = new(FontColour.NearBlack, 16, FontType.RobotoRegular) { LineSpacing = 6 };
    public static readonly TeacherPlatformStyle LoginTitle = new(FontColour.White, 32, FontType.RobotoMedium);
    public static readonly TeacherPlatformStyle LoginProblem = new(FontColour.White, 16, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle AdminEditTitle = new(FontColour.GrapePurple, 14, FontType.RobotoMedium);
    public static readonly TeacherPlatformStyle AdminEditKey = new(FontColour.Grey, 14, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle AdminEditValue = new(FontColour.NearBlack, 14, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle AdminRowText = new(FontColour.GrapePurple, 16, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle vTopHeader = new(FontColour.GrapePurple, 30, FontType.RobotoMedium);
    public static readonly TeacherPlatformStyle vBodyHeader = new(FontColour.GrapePurple, 24, FontType.RobotoMedium);
    public static readonly TeacherPlatformStyle vButtonTextFill = new(FontColour.White, 16, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle LoadingIconText = new(FontColour.White, 30, FontType.RubikBold);
    /// <summary>
    /// Has the colour, font and target size of ReadyScreenTitle, but may shrink to 10, a quarter of
    /// its size. Use this one where the length of the text is not known.
    /// </summary>
    public static readonly TeacherPlatformStyle MGOpen40 = new(FontColour.White, 40, 10, FontType.MgOpenModataBold);
    public static readonly TeacherPlatformStyle WorldLoginProblem = new(FontColour.White, 20, 16, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle WorldBodyFont = new(FontColour.GrapePurple, 32, 16, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle LearningProgressTitle = new(FontColour.White, 50, FontType.MgOpenModataBold);
    public static readonly TeacherPlatformStyle MiniReportText = new(FontColour.DarkBrown, 22, FontType.MgOpenModataRegular);
    public static readonly TeacherPlatformStyle VocabContent = new(FontColour.DarkBrown, 28, 12, FontType.MgOpenModataBold);
    public static readonly TeacherPlatformStyle MiniReportButton = new(FontColour.White, 31, FontType.MgOpenModataRegular);
    public static readonly TeacherPlatformStyle CommonDurationButtonSelected = new(FontColour.GrapePurple, 14, FontType.RobotoMedium);
    public static readonly TeacherPlatformStyle MenuBarButtonSelected = new(FontColour.White, 20, FontType.RubikRegular) { LineSpacing = -10 };
    /// <summary>
    /// Unlike most pairs for a selected and an unselected state here, this one differs in size and
    /// not in colour: 18 against 20. The layout must allow for the larger text when the selection
    /// moves.
    /// </summary>
    public static readonly TeacherPlatformStyle MenuBarButtonUnselected = new(FontColour.White, 18, FontType.RubikRegular) { LineSpacing = -10 };
    public static readonly TeacherPlatformStyle LearningProgressChildName = new(FontColour.White, 35, FontType.RubikBold);
    public static readonly TeacherPlatformStyle LearningProgressLevelIconTextSelected = new(FontColour.White, 64, 30, FontType.RubikRegular);
    /// <summary>
    /// Only the colour differs from the selected style. Both go from 64 down to 30, so the same
    /// text fits in the same way in either state.
    /// </summary>
    public static readonly TeacherPlatformStyle LearningProgressLevelIconTextUnSelected = new(FontColour.PaleBlue, 64, 30, FontType.RubikRegular);
    public static readonly TeacherPlatformStyle LearningProgressOverallLevelProgression = new(FontColour.White, 29, FontType.RubikBold);
    public static readonly TeacherPlatformStyle LearningProgressCategoryTabsSelected = new(FontColour.White, 30, FontType.RubikRegular);
    public static readonly TeacherPlatformStyle LearningProgressCategoryTabsUnSelected = new(FontColour.PaleBlue, 30, FontType.RubikRegular);
    public static readonly TeacherPlatformStyle LearningProgressProgressListing = new(FontColour.DarkBlue, 29, FontType.RubikRegular);
    public static readonly TeacherPlatformStyle SettingsSelectedLanguage = new(FontColour.GrapePurple, 25, FontType.RubikRegular);
    public static readonly TeacherPlatformStyle SettingsQuestions = new(FontColour.PaleBlue, 31, 25, FontType.MgOpenModataRegular);
    /// <summary>
    /// Answers start larger than SettingsQuestions, 35 against 31, but both stop at 25, so a long
    /// question and a long answer can end up at the same size.
    /// </summary>
    public static readonly TeacherPlatformStyle SettingsAnswer = new(FontColour.White, 35, 25, FontType.MgOpenModataRegular);
    public static readonly TeacherPlatformStyle ParentBlockerSubmitButton = new(FontColour.White, 22, 18, FontType.MgOpenModataRegular);
    public static readonly TeacherPlatformStyle WelcomePageHeading0 = new(FontColour.ButtonPurple, 50, FontType.RobotoMedium);
    /// <summary>
    /// The lower limit of 30 stays above the 25 of WelcomePageHeading2, so this heading remains the
    /// larger one even when fully shrunk. Keep that gap when changing either size.
    /// </summary>
    public static readonly TeacherPlatformStyle WelcomePageHeading1 = new(FontColour.GrapePurple, 42, 30, FontType.RobotoMedium);
    public static readonly TeacherPlatformStyle WelcomePageHeading2 = new(FontColour.GrapePurple, 25, FontType.RobotoMedium);
    public static readonly TeacherPlatformStyle WelcomePageButton = new(FontColour.White, 25, FontType.RobotoMedium);
    public static readonly TeacherPlatformStyle WelcomePageButton2 = new(FontColour.White, 16, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle ParentDashboardWelcomeBody = new(FontColour.TextGrey, 16, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle HelperScreenTimerText = new(FontColour.ButtonPurple, 20, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle SettingsPageHeading0 = new(FontColour.GrapePurple, 29, FontType.RubikBold);
    public static readonly TeacherPlatformStyle SettingsBody = new(FontColour.TextGrey, 24, FontType.RubikRegular);
    public static readonly TeacherPlatformStyle SettingsButtonText = new(FontColour.White, 25, FontType.RobotoMedium);
    public static readonly TeacherPlatformStyle LoadingScreen = new(FontColour.White, 25, FontType.RobotoRegular);
    public static readonly TeacherPlatformStyle Heading1 = new(FontColour.RDOffBlack, 26, FontType.RobotoMedium) { LineSpacing = 1.4f };
    /// <summary>
    /// Heading2Purple repeats these values in another colour, as Heading1Purple and Heading3Purple
    /// do for their headings. Nothing links the pairs, so a change of size or spacing has to be
    /// made in both places.
    /// </summary>
    public static readonly TeacherPlatformStyle Heading2 = new(FontColour.RDOffBlack, 20, FontType.RobotoMedium) { LineSpacing = 1.2f, LetterSpacing = 0.4f };
    public static readonly TeacherPlatformStyle Heading3 = new(FontColour.RDDarkGrey, 20, FontType.RobotoRegular) { LineSpacing = 1.2f };
    public static readonly TeacherPlatformStyle ButtonLarge =
        new(FontColour.RDLightPurple, 20, FontType.RobotoMedium) { LineSpacing = 1.4f, LetterSpacing = 0.4f };
    public static readonly TeacherPlatformStyle TabActive =
        new(FontColour.RDLightPurple, 15, FontType.RobotoMedium) { LineSpacing = 1.4f, LetterSpacing = 0.8f, UpperCaseOnly = true };
    /// <summary>
    /// Equal to TabActive in all but colour, so a tab keeps its measurements when it becomes
    /// active. Change the two together.
    /// </summary>
    public static readonly TeacherPlatformStyle TabInactive =
        new(FontColour.RDDarkGrey, 15, FontType.RobotoMedium) { LineSpacing = 1.4f, LetterSpacing = 0.8f, UpperCaseOnly = true };
    public static readonly TeacherPlatformStyle ButtonSmall =
        new(FontColour.RDLightPurple, 15, FontType.RobotoMedium) { LineSpacing = 1.4f, LetterSpacing = 0.4f };
    public static readonly TeacherPlatformStyle TableHeader =
        new(FontColour.RDDarkGrey, 13, FontType.RobotoMedium) { LineSpacing = 1.4f, LetterSpacing = 0.8f, UpperCaseOnly = true };
    /// <summary>
    /// The base of the BodyCopy styles, which share size 15, the font and both spacings, and differ
    /// only in colour. Each one spells out its values, so a new size for body text must be entered
    /// in all six.
    /// </summary>
    public static readonly TeacherPlatformStyle BodyCopy = new(FontColour.RDOffBlack, 15, FontType.RobotoRegular) { LineSpacing = 1.4f, LetterSpacing = -0.2f };
    public static readonly TeacherPlatformStyle BodyCopyGray =
        new(FontColour.RDLightGrey, 15, FontType.RobotoRegular) { LineSpacing = 1.4f, LetterSpacing = -0.2f };
    public static readonly TeacherPlatformStyle BodyCopyDarkGray =
        new(FontColour.RDDarkGrey, 15, FontType.RobotoRegular) { LineSpacing = 1.4f, LetterSpacing = -0.2f };
    public static readonly TeacherPlatformStyle BodyCopyHeronPurple =
        new(FontColour.HeronPurple, 15, FontType.RobotoRegular) { LineSpacing = 1.4f, LetterSpacing = -0.2f };
    public static readonly TeacherPlatformStyle BodyCopyWhite = new(FontColour.White, 15, FontType.RobotoRegular) { LineSpacing = 1.4f, LetterSpacing = -0.2f };
    public static readonly TeacherPlatformStyle BodyCopyDarkPurple =
        new(FontColour.RDDarkPurple, 15, FontType.RobotoRegular) { LineSpacing = 1.4f, LetterSpacing = -0.2f };
    public static readonly TeacherPlatformStyle Heading1Purple = new(FontColour.RDDarkPurple, 26, FontType.RobotoMedium) { LineSpacing = 1.4f };
    public static readonly TeacherPlatformStyle Heading2Purple =
        new(FontColour.RDDarkPurple, 20, FontType.RobotoMedium) { LineSpacing = 1.2f, LetterSpacing = 0.4f };
    public static readonly TeacherPlatformStyle Heading3Purple = new(FontColour.RDDarkPurple, 20, FontType.RobotoRegular) { LineSpacing = 1.2f };
    public static readonly TeacherPlatformStyle WelcomeScreenHeader = new(FontColour.RDWhite, 40, FontType.RobotoRegular) { LineSpacing = 1.2f };
    /// <summary>
    /// The suffix does not bind the style to English. LocaliseFontType swaps the font here as for
    /// any other style, starting from the font given in this line.
    /// </summary>
    public static readonly TeacherPlatformStyle H4_EN = new(FontColour.FontPurple, 40, FontType.SFProRegular);
    public static readonly TeacherPlatformStyle Paragraph_EN = new(FontColour.FontBlack, 28, FontType.SFProRegular);
    public static readonly TeacherPlatformStyle ParagraphGray_EN = new(FontColour.FontPlaceholderGrey, 28, FontType.SFProRegular);
    /// <summary>
    /// May shrink from 30 to 10, a third of its size. It is the only style here that uses this
    /// font.
    /// </summary>
    public static readonly TeacherPlatformStyle Storybook2 = new(FontColour.Black, 30, 10, FontType.LiberationSans);
    /// <summary>
    /// In the styles that start with SF, the number in the name is the target size. A new size
    /// therefore calls for a new field, since changing the 22 here would make the name untrue for
    /// those who look it up.
    /// </summary>
    public static readonly TeacherPlatformStyle SFPurple22 = new(FontColour.GrapePurple, 22, FontType.SFProRegular);
    public static readonly TeacherPlatformStyle SFPurple16 = new(FontColour.GrapePurple, 16, FontType.SFProRegular);
    public static readonly TeacherPlatformStyle SFLightGrey16 = new(FontColour.LightGrey, 16, FontType.SFProRegular);
    public static readonly TeacherPlatformStyle SFGrey22 = new(FontColour.Grey, 22, FontType.SFProRegular);
    public static readonly TeacherPlatformStyle SFDarkGrey22 = new(FontColour.DarkGrey, 22, FontType.SFProRegular);
    public static readonly TeacherPlatformStyle SFDarkGrey16 = new(FontColour.DarkGrey, 16, FontType.SFProRegular);
    public static readonly TeacherPlatformStyle SFWhite28 = new(FontColour.White, 28, FontType.SFProRegular);
    public static readonly TeacherPlatformStyle SFWhite22 = new(FontColour.White, 22, FontType.SFProRegular);
    public static readonly TeacherPlatformStyle SFWhite16 = new(FontColour.White, 16, FontType.SFProRegular);
    /// <summary>
    /// Takes RDDarkPurple, while SFPurple16 takes GrapePurple: the two differ in colour only.
    /// </summary>
    public static readonly TeacherPlatformStyle SFDarkPurple16 = new(FontColour.RDDarkPurple, 16, FontType.SFProRegular);
    public static readonly TeacherPlatformStyle SFDarkPurple12 = new(FontColour.RDDarkPurple, 12, FontType.SFProRegular);
    public static readonly TeacherPlatformStyle Title = new(FontColour.Brown, 40, FontType.MgOpenModataBold);
    public static readonly TeacherPlatformStyle ReadyScreenTitle = new(FontColour.White, 40, FontType.MgOpenModataBold);
    // The sizes are not swapped: the smallest one is meant to be above the normal one.
    public static readonly TeacherPlatformStyle ReadyButton = new(FontColour.White, 30, 40, FontType.MgOpenModataBold);
    public static readonly TeacherPlatformStyle PractiseAgainText = new(FontColour.Brown, 40, FontType.MgOpenModataBold);
    public static readonly TeacherPlatformStyle PractiseAgainTitle = new(FontColour.DarkYellow, 40, FontType.MgOpenModataBold);
    public static readonly TeacherPlatformStyle PractiseAgainButton = new(FontColour.White, 32, FontType.MgOpenModataBold);
    public static readonly TeacherPlatformStyle LJTitle = new(FontColour.White, 45, FontType.MgOpenModataBold);
    // The sizes are not swapped: the smallest one is meant to be above the normal one.
    public static readonly TeacherPlatformStyle LJLearningContent = new(FontColour.Blue, 28, 32, FontType.MgOpenModataBold);
    public static readonly TeacherPlatformStyle LJButtonText = new(FontColour.White, 30, 20, FontType.MgOpenModataBold);
    public static readonly TeacherPlatformStyle LJBigTitle = new(FontColour.White, 72, FontType.MgOpenModataBold);
    public static readonly TeacherPlatformStyle WelcomeScreenButtonTitle = new(FontColour.White, 50, 30, FontType.MgOpenModataBold);
    public static readonly TeacherPlatformStyle WelcomeScreenText = new(FontColour.White, 25, 16, FontType.MgOpenModataRegular);
    /// <summary>
    /// Leaves little room, from 38 to 34. The limit stays above the 25 at which WelcomeScreenText
    /// starts, so this text remains the bigger of the two.
    /// </summary>
    public static readonly TeacherPlatformStyle WelcomeScreenBiggerText = new(FontColour.White, 38, 34, FontType.MgOpenModataRegular);
    /// <summary>
    /// The style accepts a negative spacing and stores it unchecked. The value stays at -25 whether
    /// the text is drawn at 72 or has shrunk towards 40, so check both ends when changing it.
    /// </summary>
    public static readonly TeacherPlatformStyle GenderSelectWelcome = new(FontColour.White, 72, 40, FontType.MgOpenModataBold) { LineSpacing = -25 };
    public static readonly TeacherPlatformStyle GenderName = new(FontColour.White, 40, FontType.MgOpenModataBold);
    public static readonly TeacherPlatformStyle GenderSelectStudentName = new(FontColour.Brown, 30, 22, FontType.MgOpenModataBold);
    public static readonly TeacherPlatformStyle GenderSelectEnterName = new(FontColour.Brown, 26, FontType.MgOpenModataRegular);
    public static readonly TeacherPlatformStyle Header1 = new(FontColour.White, 40, FontType.RubikBold);
    public static readonly TeacherPlatformStyle Header2 = new(FontColour.White, 20, FontType.RubikSemiBold);
    public static readonly TeacherPlatformStyle ButtonLabel = new(FontColour.White, 22, FontType.RubikBold);
    public static readonly TeacherPlatformStyle PanelHeader = new(FontColour.Black, 19, FontType.RubikBold);

    /// <summary>Not used at present.</summary>
    public static TeacherPlatformStyle GetStyle(Style style) => style == Style.Custom
        ? throw new ArgumentException("You must specify a Teacher Platform Style for Custom Style manually.")
        : GetStyle(style.ToString());

    /// <summary>
    /// Finds a style by the exact name of its field, such as "AppBody", and returns the shared
    /// object, not a copy. An unknown name is logged and then thrown as an exception; the method
    /// never returns a default style. "Custom" gets no special treatment here, as only the overload
    /// for Style rejects it with its own message.
    /// </summary>
    public static TeacherPlatformStyle GetStyle(string style)
    {
        // The search respects case, so "appbody" finds nothing and yields null instead of an
        // exception. A null name does throw, and because this line stands before the try block,
        // that exception reaches the caller without being logged or wrapped.
        var field = typeof(TeacherPlatformStyles).GetField(style, BindingFlags.Public | BindingFlags.Static);
        try
        {
            // The argument is null because a static field needs no instance. For an unknown name
            // the field itself is null: the exclamation mark only silences the compiler, the call
            // throws a NullReferenceException, and the catch block below turns that into the error
            // for the caller.
            return (TeacherPlatformStyle)field!.GetValue(null)!;
        }
        catch (Exception exception)
        {
            // A field name of "null" in the log means that no such style exists; a real name means
            // that the field was found but reading or casting it failed. The stack trace covers
            // only the way from the throw to this method, so it does not show who asked for the
            // style.
            Log.Error($"Problem fetching style\nstyle.ToString():{style} Enum.GetName: {style}\n"
                + $"fieldInfo:{field?.Name ?? "null"}\nStack Trace:{exception.StackTrace}");
            // The cause is passed on as the inner exception, so its type and trace survive.
            // Callers see a plain Exception with the requested name in the message, and its own
            // trace leads back to them.
            throw new Exception("Problem fetching style " + style, exception);
        }
    }

    /// <summary>Returns the name of the field or property that an expression reads. Not used at present.</summary>
    /// <exception cref="InvalidCastException">The expression does not read a field or property.</exception>
    public static string GetFieldName<T>(Expression<Func<T>> member) => ((MemberExpression)member.Body).Member.Name;

    /// <summary>Returns the names of all styles, in order of declaration. Not used at present.</summary>
    public static List<string> GetStyleNames() =>
        [.. typeof(TeacherPlatformStyles).GetFields(BindingFlags.Public | BindingFlags.Static)
            .OrderBy(static field => field.MetadataToken).Select(static field => field.Name)];
}
