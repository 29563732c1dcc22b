using System;

namespace Tech.General;

/// <summary>A cloud storage bucket and its credentials. It is not a record, because a record's ToString would reveal the secret.</summary>
public sealed class StorageSettings(Uri endpoint, string bucket, string keyId, string secret)
{
    public Uri Endpoint { get; } = endpoint;

    public string Bucket { get; } = bucket;

    public string KeyId { get; } = keyId;

    public string Secret { get; } = secret;
}
