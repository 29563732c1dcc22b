using System;
using System.Collections;
using System.Globalization;
using System.Net;
using System.Security.Cryptography;
using System.Text;
using GameEngine;
using Tech.Flow;
using Tech.General;

namespace Tech.Engine.S3;

/// <summary>Uploads files to the deployment's cloud storage, if one is configured.</summary>
/// <remarks>Uploads are HTML form posts, with a signed policy that states what is allowed.</remarks>
public static class S3Uploader
{
    private const string ContentType = "";
    private const int PolicySeconds = 60;
    private const int MinLength = 1;
    private const int MaxLength = 1024 * 1024;

    private static S3Data? _speechUploads;
    private static S3Data? _exceptions;

    /// <summary>Whether a storage is configured; false before <see cref="Initialize"/>.</summary>
    public static bool HasStorage => _exceptions != null;

    public static void Initialize()
    {
        var storage = DeploymentSettings.Current.Storage;
        _speechUploads = storage == null ? null : new S3Data(storage, "uploads/");
        _exceptions = storage == null ? null : new S3Data(storage, "exceptions/");
    }

    /// <param name="onUploadSuccess">Called on the main thread, but never after a failure.</param>
    public static void UploadAudioClip(string fileName, AudioClip clip, Action? onUploadSuccess = null) =>
        Upload(fileName + ".wav", WavHelper.Encode(clip), null, onUploadSuccess);

    public static void Upload(string fileName, byte[] contents, string? contentType = null, Action? onUploadSuccess = null)
    {
        if (_speechUploads is not { } storage)
            return;
        _ = new Coroutine(() => UploadCoro(storage, fileName, contents, contentType, transfer =>
        {
            if (transfer.Error == "")
                onUploadSuccess?.Invoke();
        }));
    }

    /// <param name="onSettled">Called when a retry would be pointless, because the text was either stored or rejected.</param>
    public static void UploadException(string filename, string data, Action? onSettled = null)
    {
        if (_exceptions is not { } storage)
            return;
        _ = new Coroutine(() => UploadCoro(storage, filename, Encoding.ASCII.GetBytes(data), null, transfer =>
        {
            if (transfer.Error == "" || HttpRefusal.IsFinal((HttpStatusCode)transfer.Status))
                onSettled?.Invoke();
        }));
    }

    private static IEnumerator UploadCoro(S3Data data, string fileName, byte[] contents, string? contentType, Action<WebTransfer> done)
    {
        var form = new WebForm();
        BuildUploadRequest(form, data, fileName, contents, contentType ?? ContentType);
        using var transfer = WebTransfer.Post(data.EndPoint, form);
        transfer.Send();
        while (!transfer.IsDone)
            yield return null;
        done(transfer);
    }

    // Dates use the invariant culture, because the storage accepts only the Gregorian calendar.
    private static void BuildUploadRequest(WebForm requestForm, S3Data data, string fileName, byte[] contents, string contentType)
    {
        var now = Clock.UtcNow;
        var expiration = now.AddSeconds(PolicySeconds).ToString("s", CultureInfo.InvariantCulture) + "Z";
        var date = now.ToString("yyyyMMdd'T'HHmmss", CultureInfo.InvariantCulture);
        var credential = $"{data.AccessKeyID}/{now.ToString("yyyyMMdd", CultureInfo.InvariantCulture)}/us-east-1/s3/aws4_request";
        // The line breaks are only for the readers of this file.
        var conditions = $$"""
            {"expiration": "{{expiration}}", "conditions": [{"acl": "private"}, {"bucket": "{{data.BucketName}}"},
            ["starts-with", "$key", "{{data.Folder}}"], ["starts-with", "$Content-Type", "{{contentType}}"],
            ["content-length-range", {{MinLength}}, {{MaxLength}}], {"x-amz-credential": "{{credential}}"},
            {"x-amz-algorithm": "AWS4-HMAC-SHA1"}, {"x-amz-date": "{{date}}"}]}
            """.ReplaceLineEndings(" ");
        var policy = Convert.ToBase64String(Encoding.UTF8.GetBytes(conditions));
        requestForm.AddField("key", data.Folder + fileName);
        requestForm.AddField("AWSAccessKeyId", data.AccessKeyID);
        requestForm.AddField("policy", policy);
        requestForm.AddField("acl", "private");
        requestForm.AddField("x-amz-credential", credential);
        requestForm.AddField("x-amz-algorithm", "AWS4-HMAC-SHA1");
        requestForm.AddField("x-amz-date", date);
        requestForm.AddField("signature", CreateSignatureSHA1(policy, data));
        requestForm.AddField("Content-Type", contentType);
        // The file must come last, because later fields are ignored.
        requestForm.AddFile("file", contents);
    }

    private static string CreateSignatureSHA1(string policy, S3Data data) =>
        Convert.ToBase64String(HMACSHA1.HashData(Encoding.ASCII.GetBytes(data.SecretAccessKeyID), Encoding.ASCII.GetBytes(policy)));

    /// <summary>One folder of the storage.</summary>
    private sealed class S3Data(StorageSettings storage, string folder)
    {
        public string EndPoint { get; } = storage.Endpoint.AbsoluteUri;

        public string AccessKeyID { get; } = storage.KeyId;

        public string SecretAccessKeyID { get; } = storage.Secret;

        public string BucketName { get; } = storage.Bucket;

        /// <summary>The folder's path, ending in a slash.</summary>
        public string Folder { get; } = folder;
    }
}
