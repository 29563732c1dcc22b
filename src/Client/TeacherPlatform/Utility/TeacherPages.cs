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

/// <summary>The web pages that the classroom leads to. Each is null where the deployment names no address, and is then not offered.</summary>
public static class TeacherPages
{
    public static string? Support => On(ByLanguage(Settings.ChinaWebsite, Settings.Website), "/resources/resources-for-teachers/");

    public static string? HelpCentre => ByLanguage(Settings.ChinaHelpCentre, Settings.HelpCentre)?.AbsoluteUri;

    public static string? Inquiry => On(Settings.Website, "/customcoursesinquiry/");

    private static DeploymentSettings Settings => DeploymentSettings.Current;

    public static string? Workbook(char series) =>
        On(Settings.Workbooks, $"/Workbooks/workbook_{(char.IsLetterOrDigit(series) ? series : 'A')}_{LocalisationManager.Language.GetShortName()}.pdf");

    /// <summary>The page that lets a pupil's device in.</summary>
    public static string? Connect(StudentAccount student) => ByLanguage(Settings.ChinaConnectPage, Settings.ConnectPage) is { } page
        ? $"{page.GetLeftPart(UriPartial.Path)}?u={Uri.EscapeDataString(student.UserName ?? "")}&p={Uri.EscapeDataString(student.PassKey ?? "")}"
        : null;

    public static string? Report(Class cl)
    {
        var manifest = WrenfoldApp.BuildManifest;
        if (Pellora.ClassroomService!.IsOffline)
            return null;
        var reports = Configuration.GetConfiguration(
            Endpoint.VelmontReports, manifest.ServerAddress, manifest.InitialServerRegion, fromLauncher: false, fromChina: false);
        return $"{reports.ServiceUrl}class/{cl.Id}";
    }

    public static string? Resource(LibraryResourceEntryDocument resource) =>
        CDNResolver.GetCDNURL() is { Length: > 0 } host ? host + resource.ResourceURL.Now() : null;

    public static void Open(string? page)
    {
        if (!string.IsNullOrEmpty(page))
            WebView.OpenURL(page);
    }

    private static Uri? ByLanguage(Uri? chinese, Uri? other) => LocalisationManager.Language == Language.Chinese ? chinese ?? other : other;

    private static string? On(Uri? site, string path) => site == null ? null : new Uri(site, path).AbsoluteUri;
}
