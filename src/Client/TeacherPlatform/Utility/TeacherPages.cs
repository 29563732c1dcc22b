using System;
using Client.Account;
using Client.Classroom.Curriculum;
using Client.Localisation;
using Tech.Engine.WebView;
using Tech.General;
using Tech.Localisation;
using Tech.Pellora;
using Velmont.Curriculum.Data.Documents.Library;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.TeacherPlatform.Utility;

/// <summary>The addresses of the web pages that the classroom links to. An address is null if the deployment does not define it.</summary>
public static class TeacherPages
{
    /// <summary>Stands for the taught variety of English, such as "en-US", in the addresses of pages that differ between them.</summary>
    public const string CulturePlaceholder = "{culture}";

    public static string? Support => PageOf(ByLanguage(Settings.ChinaWebsite, Settings.Website), "/resources/resources-for-teachers/");

    public static string? HelpCentre => ByLanguage(Settings.ChinaHelpCentre, Settings.HelpCentre)?.AbsoluteUri;

    public static string? Inquiry => PageOf(Settings.Website, "/customcoursesinquiry/");

    /// <summary>Whether pupils can log in on other devices.</summary>
    public static bool HasPupilLogins => ConnectPage != null;

    private static DeploymentSettings Settings => DeploymentSettings.Current;

    private static Uri? ConnectPage => ByLanguage(Settings.ChinaConnectPage, Settings.ConnectPage);

    /// <summary>Returns the address of the workbook of a series of levels. Not used at present, because no level has a workbook.</summary>
    public static string? Workbook(char series) =>
        PageOf(Settings.Workbooks, $"/Workbooks/workbook_{(char.IsLetterOrDigit(series) ? series : 'A')}_{LocalisationManager.Language.GetShortName()}.pdf");

    /// <summary>Returns the address of the page that logs a pupil in on another device.</summary>
    public static string? Connect(StudentAccount student) => ConnectPage is { } page
        ? $"{page.GetLeftPart(UriPartial.Path)}?u={Uri.EscapeDataString(student.UserName ?? "")}&p={Uri.EscapeDataString(student.PassKey ?? "")}"
        : null;

    /// <summary>Returns the address of a class's report; null for a guest.</summary>
    public static string? Report(Class cl) =>
        Pellora.ClassroomService!.IsOffline ? null : $"{Pellora.AddressOf(Endpoint.VelmontReports)}class/{cl.Id}";

    public static string? Resource(LibraryResourceEntryDocument resource) => CDNResolver.GetCDNURL() == ""
        ? null
        : CDNResolver.Resolve(resource.ResourceURL.Current()).Replace(CulturePlaceholder, AssetMappings.TeachingCultureString);

    public static void Open(string? page)
    {
        if (!string.IsNullOrEmpty(page))
            WebView.OpenURL(page);
    }

    private static Uri? ByLanguage(Uri? chinese, Uri? other) => LocalisationManager.Language == Language.Chinese ? chinese ?? other : other;

    private static string? PageOf(Uri? site, string path) => site == null ? null : new Uri(site, path).AbsoluteUri;
}
