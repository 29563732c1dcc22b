using System;
using Tech.General;

namespace Tech.Pellora;

/// <summary>Defines the backend's services: their paths, and the client identity used to sign in to each.</summary>
public static class Configuration
{
    /// <summary>The address of a backend on this machine. Not used at present.</summary>
    public static string DevelopmentUrl => "localhost:8081";

    /// <summary>The deployment's backend. Not used at present: see <c>BuildManifest.ServerAddress</c>.</summary>
    public static string StagingUrl => DeploymentSettings.Current.Backend;

    /// <summary>The deployment's backend. Not used at present.</summary>
    public static string ProductionUrl => DeploymentSettings.Current.Backend;

    /// <param name="endPoint">The service.</param>
    /// <param name="baseUrl">The domain of the backend.</param>
    /// <param name="region">The first part of the host's name, if it has one.</param>
    /// <param name="fromLauncher">Whether sign-in redirects to a local port instead of the program's own URL scheme.</param>
    /// <param name="fromChina">Whether to use the domain for mainland China.</param>
    public static HttpConfiguration GetConfiguration(Endpoint endPoint, string baseUrl, string? region, bool fromLauncher, bool fromChina)
    {
        var domain = fromChina ? baseUrl.Replace(".com", ".cn") : baseUrl;
        var service = GetServiceName(endPoint) + (endPoint == Endpoint.VelmontReports ? "/" : "/api/");
        return new HttpConfiguration(
            endPoint, region, domain, service, GetClientId(endPoint), GetClientSecret(endPoint), GetClientScope(endPoint),
            GetCallbackURL(endPoint, fromLauncher), GetProductName(endPoint));
    }

    public static string GetServiceName(Endpoint endpoint) => endpoint switch
    {
        Endpoint.VelmontClassroom => "classroom",
        Endpoint.VelmontWorld => "world",
        Endpoint.VelmontAuth => "auth",
        Endpoint.VelmontAccounts => "accounts",
        Endpoint.VelmontAdmin => "admin",
        Endpoint.VelmontReports => "reports",
        _ => throw new ArgumentException("Endpoint doesn't have a corresponding service :", endpoint.ToString()),
    };

    public static string GetClientId(Endpoint endpoint) => endpoint switch
    {
        Endpoint.VelmontClassroom => "WNFD_CLASSROOM",
        Endpoint.VelmontWorld => "WNFD_WORLD",
        Endpoint.VelmontAccounts => "WNFD_ACCOUNTS_API",
        Endpoint.VelmontAdmin => "WNFD_ADMIN",
        Endpoint.VelmontReports => "WNFD_REPORTS",
        _ => throw WithoutProvider(endpoint),
    };

    public static string GetClientSecret(Endpoint endpoint) => endpoint switch
    {
        Endpoint.VelmontClassroom => DeploymentSettings.Current.ClassroomSecret,
        Endpoint.VelmontWorld => DeploymentSettings.Current.WorldSecret,
        _ => "",
    };

    public static string GetClientScope(Endpoint endpoint) => endpoint switch
    {
        Endpoint.VelmontClassroom => "openid profile email role WrenfoldClassroomAPI offline_access",
        Endpoint.VelmontWorld => "openid profile email role WrenfoldWorldAPI offline_access",
        Endpoint.VelmontAccounts => "openid profile email role WrenfoldAccountsAPI",
        Endpoint.VelmontAdmin => "openid profile email role WrenfoldAdminAPI",
        Endpoint.VelmontReports => "openid profile email role WrenfoldReports",
        _ => throw WithoutProvider(endpoint),
    };

    public static string GetCallbackURL(Endpoint endpoint, bool fromLauncher) => endpoint switch
    {
        _ when fromLauncher => "http://127.0.0.1",
        Endpoint.VelmontClassroom => "com.velmonteducation.wrenfold.classroom://callback",
        Endpoint.VelmontWorld => "com.velmonteducation.wrenfold.world://callback",
        _ => "http://localhost",
    };

    public static string GetProductName(Endpoint endpoint) => endpoint switch
    {
        Endpoint.VelmontClassroom => "Wrenfold Classroom",
        Endpoint.VelmontWorld => "Wrenfold World",
        Endpoint.VelmontAccounts => "Velmont Accounts",
        Endpoint.VelmontAdmin => "Wrenfold Admin Portal",
        Endpoint.VelmontReports => "Wrenfold Reports",
        _ => throw new ArgumentException("Endpoint doesn't have a corresponding name : ", endpoint.ToString()),
    };

    private static ArgumentException WithoutProvider(Endpoint endpoint) =>
        new("Endpoint doesn't have a corresponding identity provider : ", endpoint.ToString());
}
