/*
 * Fills the shared library card for a web page, which has no duration and no separate preview. The
 * preview button is hidden and the start text reads as the preview label, so a listener must use
 * OnStartClicked to react to this card.
 */
using Client.Classroom.Curriculum;
using Client.Localisation;
using Client.TeacherPlatform.Utility;
using Tech.Engine;
using Velmont.Curriculum.Data.Documents.Library;
using Velmont.Curriculum.Data.Objects;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>The card of a web page in the library.</summary>
public sealed class LibraryResource(Scope scope) : LibraryEntry<LibraryResourceEntryDocument>(scope)
{
    protected override void InternalSetData(LibraryResourceEntryDocument item)
    {
        Layout.Title.Text = item.DisplayName.Current() ?? "";
        Layout.Duration.Text = "";
        Layout.Icon.ShowIcon(CurriculumIcon.From(item.Icon), Scope, otherwise: Branding.IconWhiteBg);
        Layout.PreviewButton.SceneObject.Active = false;
        Layout.StartText.LocalisationKey = "";
        Layout.StartText.Text = Strings.Dashboard.Library.Preview;
    }
}
