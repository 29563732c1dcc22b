using Newtonsoft.Json;

namespace Velmont.Wrenfold.API.Models.Shared;

/// <summary>The envelope of every response from the backend.</summary>
public sealed class APIResultModel<T>
{
    public T? Result { get; set; }

    public string? Error { get; set; }

    /// <summary>Whether the backend refused the access token (status 401).</summary>
    [JsonIgnore]
    public bool IsUnauthorized { get; init; }

    /// <summary>Whether the backend refused the account itself (status 403), so that asking again cannot help.</summary>
    [JsonIgnore]
    public bool IsForbidden { get; init; }

    /// <summary>Whether the backend has understood the request and refuses it, so that sending it again cannot help.</summary>
    [JsonIgnore]
    public bool IsRefused { get; init; }

    /// <summary>Whether the backend may have carried out the request although it reports an error.</summary>
    [JsonIgnore]
    public bool IsUncertain { get; init; }

    public bool Success => string.IsNullOrEmpty(Error);
}
