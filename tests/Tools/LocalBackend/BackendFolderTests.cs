/*
 * Starts local backends one after another on the same temporary folder and checks what each makes
 * of the files that the one before it left. Between the runs, the tests damage account, key or
 * address files, or block writing by putting a folder in the way. Rename changes and saves an
 * account, so the name found after a restart shows which version was loaded. A backend is disposed
 * before its files are damaged, so that it cannot write them again.
 */
using System;
using System.IO;
using System.Linq;
using System.Net;
using System.Net.Sockets;
using Backend;
using Newtonsoft.Json.Linq;
using Tests.Support;
using Xunit;

namespace Tests.LocalBackend;

/// <summary>Tests of the files in which a local backend keeps its accounts and keys.</summary>
public sealed class BackendFolderTests : FlowTestBase
{
    private readonly string _folder;

    public BackendFolderTests() => _folder = Own(new TemporaryFolder()).Path;

    private string AccountFile => Path.Combine(_folder, "accounts/child.json");

    /// <summary>
    /// Valid JSON without the account's data, a text that breaks off in the middle, and an empty
    /// file.
    /// </summary>
    [Theory]
    [InlineData("{}")]
    [InlineData("{\"Id\":\"half")]
    [InlineData("")]
    public void BackendReplacesADamagedAccountWithItsPreviousVersion(string damage)
    {
        using (var backend = Start())
        {
            Rename(backend, "Ada");
            // The second save makes "Ada" the previous version and "Ben" the current one. If the
            // current file is then damaged, "Ada" must come back.
            Rename(backend, "Ben");
        }

        File.WriteAllText(AccountFile, damage);
        using (var backend = Start())
            Assert.Equal("Ada", backend.Accounts["child"].FullName);
    }

    [Theory]
    [InlineData("child", "world", "InGameFlags", "5")]
    [InlineData("teacher", "classroom.School", "Classes", "null")]
    public void BackendReplacesAnAccountWithADamagedListWithItsPreviousVersion(string person, string owner, string list, string damage)
    {
        using (var backend = Start())
        {
            Rename(backend, "Ada", person);
            Rename(backend, "Ben", person);
        }

        var file = Path.Combine(_folder, $"accounts/{person}.json");
        var account = JObject.Parse(File.ReadAllText(file));
        // The file remains valid JSON and only one list has the wrong type, so parsing alone does
        // not reveal the damage.
        account.SelectToken(owner)![list] = JToken.Parse(damage);
        File.WriteAllText(file, account.ToString());
        using (var backend = Start())
            Assert.Equal("Ada", backend.Accounts[person].FullName);
    }

    [Fact]
    public void BackendMakesNewKeysIfAnotherProgramHasTakenItsPort()
    {
        int port;
        using (var backend = Start())
            port = new Uri(backend.Address).Port;
        var keys = ReadKeys();
        // With the port free again, a restart keeps the keys. This shows that the change below is
        // due to the taken port.
        using (Start())
            Assert.Equal(keys, ReadKeys());

        using var other = new TcpListener(IPAddress.Loopback, port);
        other.Start();
        // Neither of the two keys may be kept, so the old and new ones must have nothing in
        // common.
        using (Start())
            Assert.Empty(keys.Intersect(ReadKeys()));
    }

    [Fact]
    public void BackendCreatesAnAccountAnewIfBothVersionsAreDamaged()
    {
        using (var backend = Start())
        {
            Rename(backend, "Ada");
            Rename(backend, "Ben");
        }

        File.WriteAllText(AccountFile, "{}");
        File.WriteAllText(AccountFile + ".previous", "{}");
        // "Child" is the name of a newly created account, so neither "Ada" nor "Ben" has survived.
        using (var backend = Start())
            Assert.Equal("Child", backend.Accounts["child"].FullName);
    }

    /// <summary>
    /// The last two rows are valid JSON in which the address is not a text.
    /// </summary>
    [Theory]
    [InlineData("signing.pem", "spoilt")]
    [InlineData("encryption.key", "abc")]
    [InlineData("running.json", "{\"address\":5}")]
    [InlineData("running.json", "{\"address\":{}}")]
    public void BackendRecreatesDamagedKeysAndAddresses(string file, string damage)
    {
        using (var backend = Start())
            Rename(backend, "Ada");
        File.WriteAllText(Path.Combine(_folder, file), damage);
        using (var backend = Start())
        {
            Assert.Equal("Ada", backend.Accounts["child"].FullName);
            // Read while the backend runs, since it has to replace the damaged file when it
            // starts, not when it ends.
            Assert.NotEqual(damage, File.ReadAllText(Path.Combine(_folder, file)));
        }
    }

    [Fact]
    public void BackendWritesAnAccountLaterIfItCouldNotBeWritten()
    {
        using (var backend = Start())
        {
            Rename(backend, "Ada");
            // A folder in the place of the temporary file makes writing fail, like a full disk.
            Directory.CreateDirectory(AccountFile + ".new");
            // Rename changes the account in memory before saving fails. "Ben" therefore remains to
            // be written, and TrySaveAll returns false until the folder is gone.
            Assert.Throws<UnauthorizedAccessException>(() => Rename(backend, "Ben"));
            Assert.False(backend.Accounts.TrySaveAll());
            Directory.Delete(AccountFile + ".new");
            Assert.True(backend.Accounts.TrySaveAll());
        }

        using (var backend = Start())
            Assert.Equal("Ben", backend.Accounts["child"].FullName);
    }

    [Fact]
    public void BackendWritesAnAccountLaterAlthoughAnotherStillCannotBeWritten()
    {
        var teacherFile = Path.Combine(_folder, "accounts/teacher.json");
        using var backend = Start();
        Directory.CreateDirectory(AccountFile + ".new");
        Directory.CreateDirectory(teacherFile + ".new");
        Assert.Throws<UnauthorizedAccessException>(() => Rename(backend, "Ben"));
        Assert.Throws<UnauthorizedAccessException>(() => Rename(backend, "Cleo", "teacher"));
        Directory.Delete(teacherFile + ".new");
        // False because the child's account is still blocked, yet the teacher's must have been
        // written: one failure may not stop the others.
        Assert.False(backend.Accounts.TrySaveAll());
        Assert.Contains("Cleo", File.ReadAllText(teacherFile));
    }

    private static void Rename(BackendHost backend, string name, string person = "child")
    {
        var account = backend.Accounts[person];
        // The data is changed under its lock, because the running backend may use the account at
        // the same time.
        lock (account.Data)
            account.Data["FullName"] = name;
        backend.Accounts.Save(account);
    }

    /// <summary>
    /// The encryption key is raw bytes, so it is turned into hex to be compared as text like the
    /// other.
    /// </summary>
    private string[] ReadKeys() =>
        [File.ReadAllText(Path.Combine(_folder, "signing.pem")), Convert.ToHexString(File.ReadAllBytes(Path.Combine(_folder, "encryption.key")))];

    /// <summary>
    /// Each call uses the same folder and secret, so a second backend differs from the first only
    /// by what the files hold.
    /// </summary>
    private BackendHost Start() => RunningBackend.Start(new BackendOptions { Folder = _folder, SignInSecret = "secret" }, commandKey: null);
}
