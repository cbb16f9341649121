namespace VantorGames.Engine.Storage;

/// <summary>Small values that outlive the program, by key.</summary>
public interface IPreferences
{
    int Get(string key, int otherwise);
    float Get(string key, float otherwise);
    string Get(string key, string otherwise);
    void Set(string key, int value);
    void Set(string key, float value);
    void Set(string key, string value);
    bool Has(string key);
    void Delete(string key);
    void DeleteAll();
    /// <summary>Writes all changes to the disk now.</summary>
    void Save();
}
