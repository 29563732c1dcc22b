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

    /// <param name="folder">The folder for changed accounts; null keeps them in memory.</param>
    /// <param name="templates">The resource folder with the initial state of each account.</param>
    internal AccountBook(string? folder, string templates)
    {
        _folder = folder;
        if (folder != null)
            PrivateFiles.CreateFolder(folder);
        foreach (var name in AccountTemplate.NamesIn(templates))
            Add(Load(name) ?? AccountTemplate.Create($"{templates}/{name}", name));
    }

    public IReadOnlyList<Account> All
    {
        get
        {
            lock (_accounts)
                return [.. _accounts.Values];
        }
    }

    public Account this[string name] => All.First(account => account.Name == name);

    public Account? WithId(string id) => All.FirstOrDefault(account => account.Id == id);

    /// <summary>Adds an account for a single test.</summary>
    public Account Create(string name, string template = "new")
    {
        var account = AccountTemplate.Create("Accounts/" + template, name);
        Add(account);
        return account;
    }

    /// <summary>Writes a changed account to the folder, if there is one.</summary>
    internal void Save(Account account)
    {
        if (_folder == null)
            return;
        lock (account.Data)
            PrivateFiles.Write(FileOf(account.Name), account.Data.ToString(Formatting.Indented));
    }

    private void Add(Account account)
    {
        lock (_accounts)
            _accounts[account.Name] = account;
    }

    private Account? Load(string name)
    {
        if (_folder == null || !File.Exists(FileOf(name)))
            return null;
        using var reader = new JsonTextReader(new StreamReader(FileOf(name))) { DateParseHandling = DateParseHandling.None };
        try
        {
            return new Account(name, JObject.Load(reader));
        }
        catch (JsonException exception)
        {
            throw new IOException($"{FileOf(name)} is damaged: {exception.Message}", exception);
        }
    }

    private string FileOf(string name) => Path.Combine(_folder!, name + ".json");
}
