namespace Velmont.Wrenfold.API.Models.Shared;

/// <summary>The envelope of every reply of the backend.</summary>
public sealed class APIResultModel<T>
{
    public T? Result { get; set; }

    public string? Error { get; set; }

    public bool Success => string.IsNullOrEmpty(Error);
}
