using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>All accounts of a backend, which are saved if it has a folder.</summary>
public sealed class AccountBook
{
    private readonly string? _folder;
    private readonly Dictionary<string, Account> _accounts = [];

    /// <summary>The accounts whose last changes are not on the disk yet.</summary>
    private readonly HashSet<Account> _unsaved = [];

    /// <param name="folder">The folder for changed accounts; null keeps them in memory.</param>
    /// <param name="templates">The resource folder with the initial state of each account.</param>
    internal AccountBook(string? folder, string templates)
    {
        _folder = folder;
        if (folder != null)
            PrivateFiles.CreateFolder(folder);
        foreach (var name in AccountTemplate.NamesIn(templates))
            _accounts[name] = Load(name) ?? AccountTemplate.Create($"{templates}/{name}", name);
    }

    public IReadOnlyList<Account> All => [.. _accounts.Values];

    public Account this[string name] => _accounts[name];

    public Account? WithId(string id) => All.FirstOrDefault(account => account.Id == id);

    /// <summary>Writes a changed account to the folder, if there is one.</summary>
    /// <exception cref="IOException">The file can't be written now, for example because the disk is full.</exception>
    /// <exception cref="UnauthorizedAccessException">The file can't be replaced.</exception>
    internal void Save(Account account)
    {
        if (_folder == null)
            return;
        lock (account.Data)
        {
            lock (_unsaved)
                _unsaved.Add(account);
            PrivateFiles.Replace(FileOf(account.Name), PreviousFileOf(account.Name), account.Data.ToString(Formatting.Indented));
            lock (_unsaved)
                _unsaved.Remove(account);
        }
    }

    /// <summary>Writes the accounts whose last changes could not be written before.</summary>
    /// <returns>Whether everything is on the disk now.</returns>
    internal bool TrySaveAll()
    {
        Account[] unsaved;
        lock (_unsaved)
            unsaved = [.. _unsaved];
        var isAllSaved = true;
        foreach (var account in unsaved)
        {
            try
            {
                Save(account);
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                // The other accounts may still fit on the disk.
                isAllSaved = false;
            }
        }

        return isAllSaved;
    }

    /// <summary>Reads an account from the folder, or its previous version if the newest is missing or damaged; null if there is neither.</summary>
    private Account? Load(string name)
    {
        if (_folder == null)
            return null;
        return Read(name, FileOf(name)) ?? Read(name, PreviousFileOf(name));
    }

    /// <summary>Reads an account from a file, and returns null if there is none.</summary>
    /// <remarks>Renames a damaged file, because the next save would otherwise keep it as the previous version.</remarks>
    private static Account? Read(string name, string file)
    {
        if (!File.Exists(file))
            return null;
        try
        {
            using var reader = new JsonTextReader(new StreamReader(file)) { DateParseHandling = DateParseHandling.None };
            var data = JObject.Load(reader);
            if (IsAccount(data))
                return new Account(name, data);
        }
        catch (JsonException)
        {
            // Treated like a file without an account.
        }

        Console.WriteLine($"{file} is damaged, and is now {Path.GetFileName(file)}.bad.");
        File.Move(file, file + ".bad", overwrite: true);
        return null;
    }

    /// <summary>Whether all parts of an account have the right types. Beside the user and the school, the services store only lists.</summary>
    private static bool IsAccount(JObject data) =>
        data["Id"]?.Type == JTokenType.String
        && (data.SelectToken("world.User") ?? data.SelectToken("classroom.User")) is JObject
        && (data.SelectToken("classroom.User") == null || data.SelectToken("classroom.School.Classes") is JArray)
        && data.SelectTokens("$['world','classroom'].*").All(static stored => stored is JArray || stored.Parent is JProperty { Name: "User" or "School" });

    private string FileOf(string name) => Path.Combine(_folder!, name + ".json");

    private string PreviousFileOf(string name) => FileOf(name) + ".previous";
}
